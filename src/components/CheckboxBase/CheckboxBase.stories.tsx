/*
 * Storybook entries for `CheckboxBase`, which keeps no state. `CheckboxBaseStory` holds it
 * instead, starting from the `checked` arg.
 */
import { useState, type ComponentProps } from 'react';
import { CheckboxBase } from './CheckboxBase';

function CheckboxBaseStory({ checked, ...props }: ComponentProps<typeof CheckboxBase>) {
  const [isChecked, setIsChecked] = useState(checked);
  return (
    <CheckboxBase accessibilityLabel="Leite" {...props} checked={isChecked} onChange={() => setIsChecked(!isChecked)} />
  );
}

export default { title: 'CheckboxBase', component: CheckboxBaseStory };

export const Unchecked = {};
export const Checked = { args: { checked: true } };
/**
 * The mark is 18 wide by default and its box 24, so a `borderRadius` of 12 makes the box a circle.
 */
export const Round = {
  args: {
    checked: true,
    rounded: true,
    borderRadius: 12,
    iconColor: 'client.secondary.backgroundColor',
    checkedBorderColor: 'client.secondary.backgroundColor',
    checkedBackgroundColor: 'transparent',
  },
};
