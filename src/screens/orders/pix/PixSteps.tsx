import type { ReactNode } from 'react';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { translate } from '@/translations';

/** Each step's text, and the phrase in it that is bold. */
const steps = [
  ['screen.pix.steps_1a', 'screen.pix.steps_1b'],
  ['screen.pix.steps_2a', 'screen.pix.steps_2b'],
  ['screen.pix.steps_3a', 'screen.pix.steps_3b'],
  ['screen.pix.steps_4', 'screen.pix.paid'],
] as const;

export const Circle = ({ children }: { children: ReactNode }) => (
  <Container
    size={32}
    alignItems="center"
    justifyContent="center"
    borderRadius={16}
    borderWidth={1}
    borderColor="gray.400"
  >
    {children}
  </Container>
);

// iOS can't render a dashed border on one side only, so this clips a box to one of its sides.
const Dashes = () => (
  <Container flex={1} width={1} overflow="hidden">
    <Container flex={1} width={4} borderWidth={1} borderColor="gray.400" style={{ borderStyle: 'dashed' }} />
  </Container>
);

export const PixSteps = () => (
  <Container px="t4" my="t3">
    {steps.map(([text, phrase], index) => (
      <Container key={text} flexDirection="row" alignItems="center" gap="t3">
        <Container alignSelf="stretch" alignItems="center">
          <Dashes />
          <Circle>
            <Text raw fontWeight="600">
              {String(index + 1)}
            </Text>
          </Circle>
          {index < steps.length - 1 ? <Dashes /> : <Container flex={1} />}
        </Container>
        <Text raw flex={1} py="t3" fontSize="md">
          {translate(text).replace('[bold]', `**${translate(phrase)}**`)}
        </Text>
      </Container>
    ))}
  </Container>
);
