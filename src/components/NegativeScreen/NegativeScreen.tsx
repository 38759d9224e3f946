/*
 * Stacks an illustration, a title, a subtitle and an optional last element in the middle of the
 * space it gets. Just one illustration is drawn: a picture goes before an icon, and with neither
 * of them the bag from the dynamic import appears. A text that is missing or empty is left out
 * together with its margins.
 */
import type { ReactNode } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { AwesomeIcon, type AwesomeIconProps } from '@/components/AwesomeIcon/AwesomeIcon';
import { Container, type ContainerProps } from '@/components/Container/Container';
import { lazyComponent } from '@/components/Deferred/lazyComponent';
import { Image } from '@/components/Image/Image';
import { Text, type TextProps } from '@/components/Text/Text';
import { useTheme, type Color } from '@/theme';

// It needs the SVG library, and most lists are never empty.
const EmptyBag = lazyComponent(() => import('./EmptyBag').then(({ EmptyBag }) => EmptyBag));

/**
 * Everything is optional: without any props, the bag alone stands on white. If both a picture and
 * an icon are given, the icon is ignored.
 */
export interface NegativeScreenProps {
  /** A picture in a circle. It's tinted grey unless `isImage` is set. */
  internalIconProps?: { source: ImageSourcePropType; size: number; isImage?: boolean; bg?: Color };
  /** An icon instead of a picture. */
  iconProps?: AwesomeIconProps;
  title?: string;
  subtitle?: string;
  /**
   * These are props of `Text`, spread after the defaults: `{ fontSize: 'lg' }` replaces the
   * heading's "2xl" but keeps its weight and margin.
   */
  titleStyle?: Partial<TextProps>;
  subtitleStyle?: Partial<TextProps>;
  /** Rendered below the texts, usually a button. */
  afterComponent?: ReactNode;
  /**
   * Fills the whole area; the circle behind a picture has a `bg` of its own.
   */
  bg?: Color;
  py?: ContainerProps['py'];
}

/** The empty state of a list or a screen. */
export function NegativeScreen({
  internalIconProps: picture,
  iconProps,
  title,
  subtitle,
  titleStyle,
  subtitleStyle,
  afterComponent,
  bg = 'white',
  py = 't8',
}: NegativeScreenProps) {
  const { gray } = useTheme().colors;
  // The bag's box has a fixed 300 by 200, so the texts below don't move when the bag arrives later
  // than they do.
  return (
    <Container
      flexGrow={1}
      alignItems="center"
      justifyContent="center"
      bg={bg}
      px="t4"
      py={py}
      my={afterComponent ? 't4' : undefined}
    >
      {picture ? (
        <Container borderRadius={999} overflow="hidden" bg={picture.bg}>
          <Image
            source={picture.source}
            size={picture.size}
            resizeMode="contain"
            style={!picture.isImage && { tintColor: gray[400] }}
            alt=""
          />
        </Container>
      ) : iconProps ? (
        <AwesomeIcon color="gray.400" {...iconProps} />
      ) : (
        <Container aria-hidden width={300} height={200} alignItems="center" justifyContent="flex-end">
          <EmptyBag />
        </Container>
      )}
      {title ? (
        <Text role="heading" my="t4" fontSize="2xl" fontWeight="600" textAlign="center" {...titleStyle}>
          {title}
        </Text>
      ) : null}
      {subtitle ? (
        <Text fontSize="lg" textAlign="center" maxWidth={480} {...subtitleStyle}>
          {subtitle}
        </Text>
      ) : null}
      {afterComponent && (
        <Container width="100%" maxWidth={480} mt="t6" justifyContent="flex-end">
          {afterComponent}
        </Container>
      )}
    </Container>
  );
}
