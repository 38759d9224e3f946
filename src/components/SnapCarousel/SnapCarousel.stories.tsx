/*
 * Shows the carousel with several banners, with two, with one, and with its options for width and
 * opacity. The slides are plain coloured boxes, so the stories need no pictures.
 */
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { SnapCarousel } from './SnapCarousel';

const banners = [
  { name: 'Semana do café', bg: 'client.primary.backgroundColor', color: 'client.primary.color' },
  { name: 'Feira fresca', bg: 'client.secondary.backgroundColor', color: 'client.secondary.color' },
  { name: 'Limpeza da casa', bg: 'info.color', color: 'white' },
  { name: 'Festa das crianças', bg: 'danger.color', color: 'white' },
] as const;
type Banner = (typeof banners)[number];

export default {
  title: 'SnapCarousel',
  component: SnapCarousel,
  args: {
    data: banners,
    aspectRatio: 2.4,
    // The names serve as React keys, so they have to be unique.
    keyExtractor: ({ name }: Banner) => name,
    renderItem: ({ name, bg, color }: Banner) => (
      <Touchable
        accessibilityLabel={name}
        flex={1}
        alignItems="center"
        justifyContent="center"
        borderRadius={8}
        bg={bg}
      >
        <Text raw fontSize="lg" fontWeight="600" color={color}>
          {name}
        </Text>
      </Touchable>
    ),
  },
  parameters: { layout: 'wide' },
};

export const Basic = {};
export const Two = { args: { data: banners.slice(0, 2) } };
/**
 * A single slide is 20 narrower than the carousel and doesn't advance by itself.
 */
export const One = { args: { data: banners.slice(0, 1) } };
/**
 * Here the single slide takes 85% of the width, as it would among several.
 */
export const OneAboveSeveral = { args: { data: banners.slice(0, 1), configs: { hasMultipleBanners: true } } };
/**
 * The high ratio makes the slides low: one that is 600 wide is 50 high.
 */
export const NeighboursHidden = { args: { aspectRatio: 12, configs: { inactiveSlideOpacity: 0 } } };
