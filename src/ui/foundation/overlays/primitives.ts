// The browser's builds of @rn-primitives hang their panels outside the theme, so browsers get the phones' builds too.
export * as CheckboxPrimitive from '@rn-primitives/checkbox/dist/checkbox';
export * as DialogPrimitive from '@rn-primitives/dialog/dist/dialog';
export * as RadioGroupPrimitive from '@rn-primitives/radio-group/dist/radio-group';
export * as SelectPrimitive from '@rn-primitives/select/dist/select';
export * as SwitchPrimitive from '@rn-primitives/switch/dist/switch';
export * as TabsPrimitive from '@rn-primitives/tabs/dist/tabs';
export * as TooltipPrimitive from '@rn-primitives/tooltip/dist/tooltip';
