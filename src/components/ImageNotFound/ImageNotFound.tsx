/*
 * Draws a bundled picture with an optional label below it, for places where the real picture is
 * missing. The label is a translation key, given to `Text` as its content.
 */
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text, type TextProps } from '@/components/Text/Text';
import notFound from '@/resources/images/not_found.png';

/**
 * `size` applies to the picture, not to the label. `labelProps` are spread last, so they override
 * the label's default style, and they have no effect without the label.
 */
interface ImageNotFoundProps {
  size?: number;
  withLabel?: boolean;
  labelProps?: Partial<TextProps>;
}

/** The placeholder for a missing picture. */
export const ImageNotFound = ({ size = 40, withLabel = true, labelProps }: ImageNotFoundProps) => (
  <Container alignItems="center" justifyContent="center">
    <Image source={notFound} size={size} resizeMode="contain" alt="" />
    {withLabel && (
      <Text fontSize="md" textAlign="center" color="gray.500" {...labelProps}>
        component.image_not_found.label
      </Text>
    )}
  </Container>
);
