/*
 * Renders a button that opens a menu, inside a provider that holds the open state, the button's
 * ref and the colours for the current state. `MenuButton` and `DropdownMenu` both read that
 * context. A press sets `isOpen`, which mounts the menu; the menu finds its place through
 * `buttonRef` and unmounts when the state is reset.
 */
import { View } from 'react-native';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { keyFromData, translate } from '@/translations';
import { DropdownButtonProvider, useDropdownButton, type DropdownButtonProps } from './DropdownButtonProvider';
import { DropdownMenu } from './DropdownMenu';

/** A small button that opens a menu. */
export const DropdownButton = (props: DropdownButtonProps) => (
  <DropdownButtonProvider {...props}>
    <MenuButton />
  </DropdownButtonProvider>
);

function MenuButton() {
  const { label, iconName, iconType, showArrow, testID, isOpen, buttonRef, buttonColor, ...dropdown } =
    useDropdownButton();
  // The dots stand in only when nothing else would show; an arrow alone is enough to leave them
  // out.
  const usesDefaultIcon = !iconName && !label && !showArrow;
  // An `accessibilityLabel` comes first, then the translated label, then the general text. The
  // last step needs `||`, because an empty translation has to be passed over too.
  const spokenLabel =
    dropdown.accessibilityLabel ??
    (translate(keyFromData(label ?? '')) || translate('accessibility.component.dropdown_button.more'));

  // `collapsable={false}` keeps Android from flattening this view away, which would leave the ref
  // nothing to measure.
  return (
    <View ref={buttonRef} collapsable={false}>
      <Touchable
        accessibilityLabel={spokenLabel}
        aria-expanded={isOpen}
        testID={testID}
        flexDirection="row"
        alignItems="center"
        p="t1"
        borderRadius={4}
        bg={dropdown.buttonBgColor}
        hitSlop={9}
        onPress={dropdown.onOpenDropdown}
      >
        {usesDefaultIcon ? (
          <AwesomeIcon icon="ellipsis-vertical" color={buttonColor} />
        ) : iconName ? (
          <AwesomeIcon icon={iconName} type={iconType} color={buttonColor} />
        ) : null}
        {label ? (
          <Text ml={iconName ? 't4' : 't1'} fontWeight="500" lineHeight={16} color={buttonColor}>
            {label}
          </Text>
        ) : null}
        {showArrow && (
          <AwesomeIcon
            icon={isOpen ? 'chevron-up' : 'chevron-down'}
            size="sm"
            color={buttonColor}
            style={{ marginLeft: 4 }}
          />
        )}
      </Touchable>
      {isOpen && <DropdownMenu label={spokenLabel} />}
    </View>
  );
}
