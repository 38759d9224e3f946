/*
 * Storybook stories for the button, whose `args` are merged over the defaults below.
 */
import { Button } from './Button';

export default {
  title: 'Button',
  component: Button,
  args: { children: 'Press me' },
  argTypes: { onPress: { action: 'pressed the button' } },
};

export const Basic = {};
export const AnotherExample = {
  args: { children: 'Another example', variant: 'primary', disabled: false, loading: false },
};
/**
 * The text is a translation key, so the button shows its translation.
 */
export const Cancel = { args: { children: 'component.button.cancel', variant: 'cancel' } };
/**
 * With `outline`, `bgColor` colours the border and the background is transparent.
 */
export const Outline = {
  args: { outline: true, bgColor: 'gray.600', color: 'gray.600', size: 'sm', fontWeight: '400' },
};
/**
 * The `default` variant has no background of its own.
 */
export const WithoutFill = { args: { variant: 'default', textDecoration: 'underline' } };
export const Large = { args: { size: 'lg' } };
export const ExtraSmall = { args: { size: 'xs' } };
export const Busy = { args: { loading: true } };
export const Disabled = { args: { disabled: true } };
