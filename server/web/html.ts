const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

/** Text that is markup already. */
export class Markup {
  constructor(readonly text: string) {}
  toString() {
    return this.text;
  }
}

const render = (value: unknown): string => {
  if (Array.isArray(value)) return value.map(render).join('');
  if (value instanceof Markup) return value.text;
  return value == null || value === false ? '' : String(value).replace(/[&<>"']/g, (character) => ESCAPES[character]);
};

/** Markup whose inserted values are escaped, except markup itself. */
export const html = (texts: TemplateStringsArray, ...values: unknown[]) =>
  new Markup(texts.reduce((all, text, index) => all + render(values[index - 1]) + text));

/** A value for a script of the page. */
export const scriptValue = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c');
