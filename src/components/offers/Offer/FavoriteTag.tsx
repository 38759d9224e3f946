import { useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Touchable } from '@/components/Touchable/Touchable';
import { useEased } from '@/hooks/useEased';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { translate } from '@/translations';
import type { OfferRecord } from './cardType';
import { TagCircle, tagPlace, tagSizes, type TagSize } from './TagCircle';
import { useCardAccent } from './useCardAccent';
import { useOfferActions } from './useOfferActions';

/** The heart on an offer's picture. */
export function FavoriteTag({ item, size = 'sm' }: { item: OfferRecord; size?: TagSize }) {
  const { isFavorite, handleFavoritePress } = useOfferActions(item);
  const { circle } = tagSizes[size];
  const isStill = useReducedMotion();
  const [seen, setSeen] = useState({ isFavorite, hasTurned: false });
  if (seen.isFavorite !== isFavorite) setSeen({ isFavorite, hasTurned: isFavorite });

  const heart = <TagCircle size={size} icon="heart" iconType={isFavorite ? 'solid' : 'regular'} />;
  return (
    <Touchable
      {...tagPlace(size, 'right')}
      testID="favoriteTag"
      accessibilityLabel={translate(`component.club.offer.menu.${isFavorite ? 'unfavorite' : 'favorite'}`)}
      reach={(44 - circle) / 2}
      onPress={() => handleFavoritePress('tag')}
    >
      {/* Animated views are the dearest part of a card to mount: a heart that only scrolls by has none. */}
      {seen.hasTurned && !isStill ? <Burst radius={circle}>{heart}</Burst> : heart}
    </Touchable>
  );
}

const burst = { duration: 300, easing: Easing.out(Easing.quad) };

/** A ring that flies off and a heart that beats once, when an offer becomes a favourite before the shopper's eyes. */
function Burst({ radius, children }: { radius: number; children: ReactNode }) {
  const accent = useCardAccent();
  const progress = useEased(1, burst);

  const between = (...outputRange: number[]) =>
    progress.interpolate({ inputRange: outputRange.map((_, index) => index / (outputRange.length - 1)), outputRange });
  const ring = { opacity: between(0.8, 0), transform: [{ scale: between(1, 3) }] };
  return (
    <>
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.ring, { borderRadius: radius, borderColor: accent }, ring]}
      />
      <Animated.View style={{ transform: [{ scale: between(0.8, 1.25, 1) }] }}>{children}</Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ ring: { borderWidth: 2, pointerEvents: 'none' } });
