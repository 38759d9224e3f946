import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';

const LINE_HEIGHT = 16;

interface QuantityLimitProps extends ContainerProps {
  text: string;
  /** Replaces `text` for good once that has wrapped onto a second line. */
  shortText?: string;
}

/** How much of an offer one shopper may buy, over the bottom of its picture. */
export function QuantityLimit({ text, shortText = text, ...props }: QuantityLimitProps) {
  const { fontScale } = useWindowDimensions();
  const [isShort, setIsShort] = useState(false);
  if (!text) return null;
  return (
    <Container
      position="absolute"
      bottom={8}
      left={8}
      right={8}
      borderRadius={32}
      bg="gray.100"
      px="t1"
      py="t1/2"
      {...props}
    >
      <Text
        raw
        fontSize="xs"
        fontWeight="500"
        lineHeight={LINE_HEIGHT}
        color="gray.700"
        textAlign="center"
        onLayout={({ nativeEvent }) => {
          if (nativeEvent.layout.height > LINE_HEIGHT * fontScale * 1.5) setIsShort(true);
        }}
      >
        {isShort ? shortText : text}
      </Text>
    </Container>
  );
}
