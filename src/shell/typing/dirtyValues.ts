/** The changed fields of a form, as its controller lists them in `dirtyFields`. */
export const dirtyValues = <Values extends object>(
  values: Values,
  dirtyFields: Partial<Record<keyof Values, unknown>>,
): Partial<Values> =>
  Object.fromEntries(Object.keys(dirtyFields).map((name) => [name, values[name as keyof Values]])) as Partial<Values>;
