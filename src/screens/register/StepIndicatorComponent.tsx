/*
 * Draws the progress through the registration from the zero-based position and the number of steps
 * in the register context. The row is a single accessible element with the role of a progress bar,
 * so a screen reader announces one value instead of separate circles and lines.
 */
import { Fragment } from 'react';
import { CompositionColor } from '@/api/enums.generated';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useColorScheme } from '@/theme';
import { translate } from '@/translations';
import { useRegister } from './RegisterProvider';

/** Numbered circles on a line, coloured up to the current step. */
export function StepIndicatorComponent() {
  const { currentPosition, stepsLength, colorScheme } = useRegister();
  const accent = useColorScheme().composeClientColors({
    colorScheme,
    reverseScheme: true,
    minimalFallback: CompositionColor.PRIMARY,
  })!;

  return (
    <Container
      accessible
      role="progressbar"
      aria-label={translate('screen.register.title')}
      aria-valuemin={0}
      aria-valuemax={stepsLength}
      aria-valuenow={currentPosition + 1}
      flexDirection="row"
      alignItems="center"
      alignSelf="center"
      width="100%"
      maxWidth={280}
    >
      {Array.from({ length: stepsLength }, (_, position) => {
        // With three steps and position 1, the circles 1 and 2 are coloured and 3 is grey. A line
        // takes the colour of the circle after it, so the one between 2 and 3 is grey too. Only
        // circle 2 has the larger size.
        const isReached = position <= currentPosition;
        const fill = isReached ? accent.backgroundColor : 'gray.400';
        return (
          <Fragment key={position}>
            {position > 0 && <Container flex={1} height={4} bg={fill} />}
            <Container
              size={position === currentPosition ? 32 : 24}
              borderRadius={16}
              bg={fill}
              alignItems="center"
              justifyContent="center"
            >
              <Text raw allowFontScaling={false} fontSize="md" color={isReached ? accent.color : 'white'}>
                {String(position + 1)}
              </Text>
            </Container>
          </Fragment>
        );
      })}
    </Container>
  );
}
