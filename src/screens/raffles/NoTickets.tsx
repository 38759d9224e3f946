/*
 * Draws an empty state: a title and a subtitle under two tickets that turn apart. One animated
 * value drives the shift and the rotation of both tickets, so they move in step. The tickets are
 * vector shapes filled from the client's theme, with body and stub colors swapped between the two.
 */
import { Animated, Easing, StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Container } from '@/components/Container/Container';
import { Text } from '@/components/Text/Text';
import { useTiming } from '@/hooks/useTiming';
import { useTheme } from '@/theme';
import type { TranslationKey } from '@/translations';

/** An empty state with an animation of tickets. */
export const NoTickets = ({ title, subtitle }: { title: TranslationKey; subtitle: TranslationKey }) => (
  <Container flexGrow={1} alignItems="center" justifyContent="center" gap="t3" pb="t8">
    <EmptyAnimation />
    <Text role="heading" fontSize="xl" fontWeight="600" textAlign="center">
      {title}
    </Text>
    <Text fontSize="md" color="gray.600" textAlign="center">
      {subtitle}
    </Text>
  </Container>
);

/**
 * Fast at first and slow at the end. It lives outside the component, so each render passes the
 * same function.
 */
const easing = Easing.out(Easing.cubic);

/** Two tickets that fan out once. */
function EmptyAnimation() {
  const { primaryDark: dark, primaryLight: light } = useTheme().colors.client;
  const spread = useTiming(1, { duration: 700, easing });

  // With -16 degrees and a shift of -20, a `spread` of 0.5 gives -8 degrees and -10. The shift
  // comes before the rotation, so it stays vertical however far the ticket has turned.
  const turned = (degrees: number, shift: number) => ({
    ...StyleSheet.absoluteFill,
    transform: [
      { translateY: Animated.multiply(spread, shift) },
      { rotate: spread.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${degrees}deg`] }) },
    ],
  });

  // The tickets are positioned absolutely and give the container no height, so its aspect ratio
  // has to. The second ticket lies on top.
  return (
    <Container aria-hidden width="80%" maxWidth={260} style={{ aspectRatio: 1 }}>
      <Animated.View style={turned(-16, -20)}>
        <Ticket body={light.backgroundColor} stub={dark.backgroundColor} star={dark.color} />
      </Animated.View>
      <Animated.View style={turned(8, 20)}>
        <Ticket body={dark.backgroundColor} stub={light.backgroundColor} star={dark.color} />
      </Animated.View>
    </Container>
  );
}

/**
 * Body and stub meet at x = 66, from y = 35 to 65, and their inward arcs form the notches at both
 * ends. Moving that edge in one path means moving it in the other.
 */
const Ticket = ({ body, stub, star }: Record<'body' | 'stub' | 'star', string>) => (
  <Svg width="100%" height="100%" viewBox="0 0 100 100">
    <Path d="M16 31 H62 a4 4 0 0 0 4 4 V65 a4 4 0 0 0 -4 4 H16 a4 4 0 0 1 -4 -4 V35 a4 4 0 0 1 4 -4 Z" fill={body} />
    <Path d="M70 31 H84 a4 4 0 0 1 4 4 V65 a4 4 0 0 1 -4 4 H70 a4 4 0 0 0 -4 -4 V35 a4 4 0 0 0 4 -4 Z" fill={stub} />
    <Path
      d="M38 39 l3.400 7.300 8 1 -5.900 5.500 1.500 7.900 -7 -3.900 -7 3.900 1.500 -7.900 -5.900 -5.500 8 -1 Z"
      fill={star}
    />
  </Svg>
);
