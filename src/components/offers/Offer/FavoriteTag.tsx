import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { Touchable } from '@/components/Touchable/Touchable';
import { useReducedMotion } from '@/hooks/useReducedMotion';
import { translate } from '@/translations';
import { useNativeDriver } from '@/utils/nativeDriver';
import type { OfferRecord } from './cardType';
import { TagCircle, tagPlace, tagSizes, type TagSize } from './TagCircle';
import { useCardAccent } from './useCardAccent';
import { useOfferActions } from './useOfferActions';

/** The heart on an offer's picture. */
export function FavoriteTag({ item, size = 'sm' }: { item: OfferRecord; size?: TagSize }) {
  const { isFavorite, handleFavoritePress } = useOfferActions(item);
  const { circle } = tagSizes[size];
  const { ring, heart } = useBurst(isFavorite);
  const accent = useCardAccent();

  return (
    <Touchable
      {...tagPlace(size, 'right')}
      testID="favoriteTag"
      accessibilityLabel={translate(`component.club.offer.menu.${isFavorite ? 'unfavorite' : 'favorite'}`)}
      reach={(44 - circle) / 2}
      onPress={() => handleFavoritePress('tag')}
    >
      <Animated.View
        style={[StyleSheet.absoluteFill, styles.ring, { borderRadius: circle, borderColor: accent }, ring]}
      />
      <Animated.View style={heart}>
        <TagCircle size={size} icon="heart" iconType={isFavorite ? 'solid' : 'regular'} />
      </Animated.View>
    </Touchable>
  );
}

const BURST = 300;

/** A ring that flies off and a heart that beats once, when an offer becomes a favourite before the shopper's eyes. */
function useBurst(isFavorite: boolean) {
  const isStill = useReducedMotion();
  const [progress] = useState(() => new Animated.Value(1));
  const wasFavorite = useRef(isFavorite);

  useLayoutEffect(() => {
    const hasTurned = isFavorite && !wasFavorite.current;
    wasFavorite.current = isFavorite;
    if (!hasTurned || isStill) return;
    progress.setValue(0);
    Animated.timing(progress, {
      toValue: 1,
      duration: BURST,
      easing: Easing.out(Easing.quad),
      useNativeDriver,
    }).start();
  }, [isFavorite, isStill, progress]);

  const between = (...outputRange: number[]) =>
    progress.interpolate({ inputRange: outputRange.map((_, index) => index / (outputRange.length - 1)), outputRange });
  return {
    ring: { opacity: between(0.8, 0), transform: [{ scale: between(1, 3) }] },
    heart: { transform: [{ scale: between(0.8, 1.25, 1) }] },
  };
}

const styles = StyleSheet.create({ ring: { borderWidth: 2, pointerEvents: 'none' } });
