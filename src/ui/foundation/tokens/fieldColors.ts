/** What text fields add to the palettes. */
export const FieldColors = { fill: '#37373966', outline: '#A3A3A3', invalid: '#F87171' };
