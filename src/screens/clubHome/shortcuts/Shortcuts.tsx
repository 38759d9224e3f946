/*
 * Renders the club's shortcuts as a strip of equally wide tiles, each with an icon in a coloured
 * box and a label below. The provider supplies the buttons, the loading state and the navigation;
 * Tiles measures the available width and derives the size that all tiles share. While loading, the
 * same layout is filled with shimmers.
 */
import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { Container } from '@/components/Container/Container';
import { Shimmer } from '@/components/Shimmer/Shimmer';
import { LAG } from '@/components/Shimmer/clock';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useWidth } from '@/hooks/useWidth';
import { invertComposeColors, useBreakpointValue, useTheme } from '@/theme';
import { keyFromData, translate } from '@/translations';
import { CompositionColor } from '@/api';
import { ButtonIcon, type MenuButton } from '../ButtonIcon';
import { Strip } from '../Strip';
import { ShortcutsProvider, useShortcuts } from './ShortcutsProvider';
import { GAP, tileWidth } from './tileWidth';

/**
 * Derived from the provider, so that its props pass through without being listed again. The
 * children are left out because they're fixed here.
 */
type ShortcutsProps = Omit<ComponentProps<typeof ShortcutsProvider>, 'children'>;

/** A row of tiles that open screens of the club. */
export const Shortcuts = (props: ShortcutsProps) => (
  <ShortcutsProvider {...props}>
    <Tiles />
  </ShortcutsProvider>
);

/**
 * Used by the tiles and their placeholders, so that the boxes don't change size when the buttons
 * arrive.
 */
const BOX = { width: '100%', maxWidth: 80, height: 56, borderRadius: 8 } as const;
/** Two lines of text. */
const LABEL_HEIGHT = 34;

function Tiles() {
  const { shortcuts, loading } = useShortcuts();
  const visibleTiles = useBreakpointValue({ base: 5, md: 7 });
  const [width, onLayout] = useWidth();
  const { fontScale } = useWindowDimensions();
  // Nothing is drawn once loading has ended without buttons. During loading the list may still be
  // empty, and the placeholders show.
  if (!loading && !shortcuts.length) return null;

  // The placeholders are exactly as many as fit, so they don't scroll. With five visible tiles, a
  // sixth button makes the strip scroll.
  const isScrolling = !loading && shortcuts.length > visibleTiles;
  const tile = tileWidth({ width, visibleTiles, isScrolling, fontScale });
  // Wider than the tile, or "Cupom de Desconto" would need a third line on small phones.
  const labelWidth = tile + (GAP / 2) * fontScale;
  // At font scale 1, a label sticks out by a quarter of the gap on either side of its centred
  // tile, which leaves half the gap between two neighbours. Larger fonts use up more of it. The
  // index in a tile's key keeps the keys distinct if two buttons have the same id.
  return (
    <Container onLayout={onLayout}>
      <Strip gap={GAP} justifyContent={isScrolling ? 'space-between' : 'space-around'}>
        {loading
          ? Array.from({ length: visibleTiles }, (_, index) => (
              <Container key={index} width={tile} alignItems="center" gap="t1">
                <Shimmer style={BOX} />
                <Container height={LABEL_HEIGHT} pt="t1">
                  <Shimmer delay={LAG} width={48} height={10} />
                </Container>
              </Container>
            ))
          : shortcuts.map((button, index) => (
              <Tile
                key={`${button.id}-${index}`}
                button={button}
                width={tile}
                labelWidth={labelWidth}
                testID={`clubShortcut_${index}`}
              />
            ))}
      </Strip>
    </Container>
  );
}

/** Returns the translated label or, if there's none for this button, the back end's title. */
function labelOf({ id, title }: MenuButton) {
  const key = keyFromData(`component.shortcut.${id}`);
  const text = translate(key);
  // Getting the key back means that there's no translation. The title takes its place, and if
  // that's empty too, the key itself is shown.
  return text === key ? title || text : text;
}

interface TileProps {
  button: MenuButton;
  width: number;
  labelWidth: number;
  testID: string;
}

function Tile({ button, width, labelWidth, testID }: TileProps) {
  const { handleNavigation } = useShortcuts();
  const { colors, components } = useTheme();
  const tileColors = invertComposeColors(colors, {
    componentColorScheme: components.shortcuts.colorScheme,
    themeModel: CompositionColor.MINIMAL,
  });
  // Serves both as the visible text, which is cut after two lines, and as the accessibility label,
  // which keeps its full length.
  const label = labelOf(button);

  return (
    <Touchable
      testID={testID}
      accessibilityLabel={label}
      onPress={() => handleNavigation(button)}
      width={width}
      alignItems="center"
      gap="t1"
    >
      <Container {...BOX} alignItems="center" justifyContent="center" bg={tileColors?.backgroundColor}>
        <ButtonIcon {...button} size="3xl" pictureSize={24} color={tileColors?.color} />
      </Container>
      <Text
        raw
        alternative
        fontSize="xs"
        textAlign="center"
        numberOfLines={2}
        width={labelWidth}
        // Browsers also limit a text to the width of its parent.
        maxWidth={labelWidth}
        minHeight={LABEL_HEIGHT}
      >
        {label}
      </Text>
    </Touchable>
  );
}
