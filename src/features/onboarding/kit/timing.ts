// All times are in milliseconds.
export const INITIAL_TITLE_DELAY = 600;
export const WORD_ANIMATION_DELAY = 400;
export const WORD_ANIMATION_DURATION = 300;
export const DESCRIPTION_ANIMATION_DURATION = 350;
export const HOLD_DURATION = 200;
export const DESCRIPTION_EXPAND_DURATION = 750;
export const BUTTON_ANIMATION_DURATION = 650;
export const SECONDARY_BUTTON_DELAY = 200;
export const NOTIFICATION_ANIMATION_DURATION = 500;
export const FORM_BUTTON_DELAY = 300;

/** When the pieces of a step begin to show. The longer its title, the later the others come. */
export function entranceOf(title: string) {
  const titleEnd = INITIAL_TITLE_DELAY + title.split(' ').length * WORD_ANIMATION_DELAY + WORD_ANIMATION_DURATION;
  const description = titleEnd - 200;
  const buttons = description + 300 + DESCRIPTION_EXPAND_DURATION + HOLD_DURATION;
  return { description, buttons, notification: buttons + SECONDARY_BUTTON_DELAY + BUTTON_ANIMATION_DURATION };
}
