/** 24 lower-case hexadecimal digits. */
export type Id = string;
