import type { z } from 'zod';
import { fullName } from '@/domain';
import type { Account } from '../../world/accounts/records';
import { html } from '../html';

/** The look of the pages on which a developer plays the part of a vendor. */
export const CONTROLS_STYLE = `
form, article { margin-top: 16px; padding: 16px; border-radius: 14px; background: #16161a; overflow-wrap: anywhere }
form { display: flex; flex-wrap: wrap; gap: 12px }
label { flex: 1 1 240px; min-width: 0; font-size: 13px }
input, select, button { min-height: 44px; padding: 0 12px; border: 0; border-radius: 10px; font: 400 16px Text, system-ui }
input, select { display: block; width: 100%; margin-top: 4px; background: #2a2a30; color: #fff }
form div { display: flex; flex-wrap: wrap; gap: 8px; width: 100% }
button { flex: 1 1 auto; background: #fff; color: #000; font-weight: 700; cursor: pointer }
article b { color: #fff }
small { display: block; color: #9a9aa4 }
`;

export const option = (value: string, label: string, chosen?: string) =>
  html`<option value="${value}" ${value === chosen && 'selected'}>${label}</option>`;

export const personOptions = (people: Account[], chosen?: string) =>
  people.map((person) => option(person._id, fullName(person), chosen));

export const readForm = async <Shape>(request: Request, schema: z.ZodType<Shape>) =>
  schema.parse(Object.fromEntries(new URLSearchParams(await request.text())));
