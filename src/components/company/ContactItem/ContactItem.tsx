/*
 * Draws an icon and a text in a bordered, centred row. Other container props are spread after the
 * defaults, so a caller can override the layout and the border.
 */
import { AwesomeIcon, type AwesomeIconProps } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import type { Color } from '@/theme';

/**
 * Children are left out because the icon and the text fill the row.
 */
interface ContactItemProps extends Omit<ContainerProps, 'children'> {
  icon: string;
  iconType?: AwesomeIconProps['type'];
  text: string;
  color?: Color;
  /**
   * Colours the icon alone; color applies only to the text.
   */
  iconColor?: Color;
}

/** One of a store's contacts. The parent makes it a link. */
export const ContactItem = ({ icon, iconType, text, color = 'black', iconColor, ...props }: ContactItemProps) => (
  <Container
    flexDirection="row"
    alignItems="center"
    justifyContent="center"
    gap="t2"
    minHeight={40}
    px="t2"
    borderWidth={1}
    borderColor="client.primary.backgroundColor"
    borderRadius={8}
    {...props}
  >
    <AwesomeIcon icon={icon} type={iconType} size="lg" color={iconColor} />
    <Text color={color} flexShrink={1} minWidth={0}>
      {text}
    </Text>
  </Container>
);
