/*
 * Draws the heart that toggles an offer as a favourite, and animates it when it is turned on. The
 * favourite state and the press handler come from the same hook, so a change made elsewhere shows
 * here too. A change of that state mounts or removes `Burst`, whose mounting is what starts the
 * animation.
 */
import { useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Touchable } from '@/components/Touchable/Touchable';
import { useTiming } from '@/hooks/useTiming';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { translate } from '@/translations';
import type { OfferRecord } from './cardType';
import { TagCircle, tagPosition, tagSizes, type TagSize } from './TagCircle';
import { useCardAccent } from './useCardAccent';
import { useOfferActions } from './useOfferActions';

/** The heart on an offer's picture. */
export function FavoriteTag({ item, size = 'sm' }: { item: OfferRecord; size?: TagSize }) {
  const { isFavorite, handleFavoritePress } = useOfferActions(item);
  // The touch area grows to 44 across: a circle of 24 would get (44 - 24) / 2 = 10 on each side.
  const { circle } = tagSizes[size];
  const reduceMotion = useReducedMotion();
  const [last, setLast] = useState({ isFavorite, isNewFavorite: false });
  // Set while rendering, so React renders again with the new value before it shows anything. The
  // condition keeps this from looping. An offer that is a favourite from the start doesn't
  // animate, and turning the heart off removes `Burst`, so that the next time on starts it anew.
  if (last.isFavorite !== isFavorite) setLast({ isFavorite, isNewFavorite: isFavorite });

  const heart = <TagCircle size={size} icon="heart" iconType={isFavorite ? 'solid' : 'regular'} />;
  return (
    <Touchable
      {...tagPosition(size, 'right')}
      testID="favoriteTag"
      accessibilityLabel={translate(`component.club.offer.menu.${isFavorite ? 'unfavorite' : 'favorite'}`)}
      hitSlop={(44 - circle) / 2}
      onPress={() => handleFavoritePress('tag')}
    >
      {/* Animated views are the most expensive part of a card to mount, so a heart only gets them when turned on. */}
      {last.isNewFavorite && !reduceMotion ? <Burst radius={circle}>{heart}</Burst> : heart}
    </Touchable>
  );
}

const burstTiming = { duration: 300, easing: Easing.out(Easing.quad) };

/** The animation of an offer that has just become a favourite: a ring expands, and the heart beats once. */
function Burst({ radius, children }: { radius: number; children: ReactNode }) {
  const accent = useCardAccent();
  const progress = useTiming(1, burstTiming);

  // Spreads the values evenly over the progress: 0.8, 1.25, 1 get the inputs 0, 0.5, 1, so the
  // heart is largest halfway. It needs at least two values, as one would divide 0 by 0.
  const interpolate = (...outputRange: number[]) =>
    progress.interpolate({ inputRange: outputRange.map((_, index) => index / (outputRange.length - 1)), outputRange });
  const ring = { opacity: interpolate(0.8, 0), transform: [{ scale: interpolate(1, 3) }] };
  return (
    <>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.ring, { borderRadius: radius, borderColor: accent }, ring]}
      />
      <Animated.View style={{ transform: [{ scale: interpolate(0.8, 1.25, 1) }] }}>{children}</Animated.View>
    </>
  );
}

/**
 * The ring grows to three times its size, so it mustn't catch touches meant for what it covers.
 */
const styles = StyleSheet.create({ ring: { borderWidth: 2, pointerEvents: 'none' } });
