/*
 * Sets an icon beside an optional title and a list of messages, all in one colour that the border
 * shares. The remaining props reach the outer container after its defaults, so a caller can
 * override the margins, padding or border.
 */
import { AwesomeIcon } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import type { Color } from '@/theme';

interface DisclaimerProps extends ContainerProps {
  /**
   * An empty title counts as none and leaves no gap.
   */
  title?: string;
  /**
   * Each text is also its React key, so the messages of one notice must differ from each other.
   */
  messages: string[];
  color?: Color;
  /** Uses the retailer's colour and ignores `color`. */
  negative?: boolean;
  bold?: boolean;
}

/** A framed notice. */
export function Disclaimer({
  title,
  messages,
  color = 'client.primary.color',
  negative = false,
  bold = false,
  ...props
}: DisclaimerProps) {
  const foreground = negative ? 'client.primary.backgroundColor' : color;
  return (
    <Container
      flexDirection="row"
      alignItems="center"
      gap="t3"
      my="t2"
      mx="t4"
      p="t3"
      borderWidth={1}
      borderRadius={5}
      borderColor={foreground}
      {...props}
    >
      <AwesomeIcon icon="circle-exclamation" size="2xl" color={foreground} />
      <Container flex={1} gap="t2">
        {title ? (
          <Text fontSize="md" fontWeight="700" color={foreground}>
            {title}
          </Text>
        ) : null}
        {messages.map((message) => (
          <Text key={message} fontWeight={bold ? '700' : '400'} color={foreground}>
            {message}
          </Text>
        ))}
      </Container>
    </Container>
  );
}
