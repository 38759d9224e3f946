/*
 * Shows a title that toggles the content below it, and draws borders that join up with those of
 * its neighbours. Each box keeps its own open state, so opening one doesn't close another. The
 * caller says which boxes are at the ends of a stack, and only there are corners rounded.
 */
import { useState, type ReactNode } from 'react';
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container } from '@/components/Container/Container';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTheme, type RawColor } from '@/theme';
import { translate } from '@/translations';

interface AccordionProps {
  title: ReactNode;
  children: ReactNode;
  /**
   * For the first box of a stack. It also gives that box its top border.
   */
  roundTop?: boolean;
  /**
   * For the last box of a stack. A box on its own needs both flags.
   */
  roundBottom?: boolean;
}

/** A collapsible box with a title. Several of them stack into one frame. */
export function Accordion({ title, children, roundTop, roundBottom }: AccordionProps) {
  const { backgroundColor, borderColor } = useTheme().components.accordion;
  const [isOpen, setIsOpen] = useState(false);
  // A radius of 8 at the ends of the stack and 0 where boxes meet.
  const [top, bottom] = [roundTop ? 8 : 0, roundBottom ? 8 : 0];

  // Boxes other than the first have no top border, because the bottom border of the one above
  // already draws that line. Clipping the overflow keeps the body's background inside the rounded
  // corners. The body exists only while the box is open, so any state within the children is lost
  // on closing.
  return (
    <Container
      overflow="hidden"
      borderWidth={1}
      borderTopWidth={roundTop ? 1 : 0}
      borderColor={borderColor as RawColor}
      borderTopLeftRadius={top}
      borderTopRightRadius={top}
      borderBottomLeftRadius={bottom}
      borderBottomRightRadius={bottom}
    >
      <Touchable
        accessibilityLabel={undefined}
        accessibilityHint={translate('accessibility.component.accordion.title_container_button')}
        testID={translate('accessibility.component.accordion.title_container_button')}
        aria-expanded={isOpen}
        flexDirection="row"
        alignItems="center"
        gap="t2"
        p="t3"
        onPress={() => setIsOpen(!isOpen)}
      >
        <Container flex={1}>{title}</Container>
        <AwesomeIcon
          icon={isOpen ? 'chevron-up' : 'chevron-down'}
          testID={translate('accessibility.component.accordion.icon')}
          size="sm"
          color="gray.600"
        />
      </Touchable>
      {isOpen && (
        <Container
          testID={translate('accessibility.component.accordion.body_container')}
          bg={backgroundColor as RawColor}
          px="t3"
          pb="t3"
          gap="t2"
        >
          {children}
        </Container>
      )}
    </Container>
  );
}
