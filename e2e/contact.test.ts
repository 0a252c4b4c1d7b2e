import { test } from 'node:test';
import { journey } from './app';

// Only a real bundle shows whether a form and its fields share one context.
test('a visitor writes to the organizer', () =>
  journey(async ({ page, open }) => {
    await open('/e/neon-harbour');
    await page.getByRole('button', { name: /^Contact/ }).click();
    await page.getByLabel('Name', { exact: true }).fill('Vera Visitor');
    await page.getByLabel('Email', { exact: true }).fill('vera@example.com');
    await page.getByLabel('Message*').fill('Is there a cloakroom?');
    await page.getByRole('button', { name: 'Submit' }).click();
    await page.getByText('Message sent!').waitFor();
  }));
