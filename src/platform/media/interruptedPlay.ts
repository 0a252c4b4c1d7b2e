/** Only browsers complain about a video that goes away while it starts. */
export {};
