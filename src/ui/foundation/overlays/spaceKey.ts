// Phones have no space key that presses.
export {};
