/*
 * Lays out the white card at the top of a product's or a combo's page, with the small texts inside
 * it. The card stacks the picture, the name and whatever its caller passes as children. The small
 * texts are a retailer's note with a translated fallback and a collapsible description, both
 * placed by the caller among those children. Nothing here fetches or keeps state of its own; the
 * retailer's note comes from the app context.
 */
import type { ReactNode } from 'react';
import { ProductImage } from '@/components/catalogue/Product/ProductImage';
import { Collapse } from '@/components/Collapse/Collapse';
import { Container } from '@/components/Container/Container';
import { RenderHtml } from '@/components/RenderHtml/RenderHtml';
import { Text } from '@/components/Text/Text';
import { useApp } from '@/state/app/AppContext';
import { readingColumn } from '@/theme';
import { translate, type TranslationKey } from '@/translations';

/* Components that the screens of a product and of a combo share. */

interface PageCardProps {
  image?: string | null;
  /**
   * Shown as it is, because the heading is `raw`. Texts without `raw` are given as translation
   * keys.
   */
  name?: string | null;
  /** Shown on top of the picture. */
  badges?: ReactNode;
  children: ReactNode;
}

export const PageCard = ({ image, name, badges, children }: PageCardProps) => (
  <Container bg="white" borderBottomLeftRadius={36} borderBottomRightRadius={36}>
    <Container {...readingColumn} gap="t4" p="t5">
      <Container>
        <ProductImage imageUrl={image} size="page" />
        {badges}
      </Container>
      <Text raw role="heading" fontSize="3xl" fontWeight="600" textAlign="center">
        {name}
      </Text>
      {children}
    </Container>
  </Container>
);

/**
 * Takes a plain string that is ready to show, so callers translate it first.
 */
export const SmallPrint = ({ children }: { children: string }) => (
  <Text raw fontSize="xs" color="gray.600">
    {children}
  </Text>
);

/** The retailer's own text, or the default. */
export const Observation = ({ defaultText }: { defaultText: TranslationKey }) => (
  <SmallPrint>{useApp().company?.productObservationTag || translate(defaultText)}</SmallPrint>
);

/**
 * The title is a translation key, while the children are the text itself.
 */
interface DescriptionProps {
  title: TranslationKey;
  testID: string;
  children?: string | null;
}

/**
 * Renders nothing for null, undefined or an empty string, so that no title is left that opens on
 * an empty space.
 */
export const Description = ({ title, testID, children }: DescriptionProps) =>
  children ? (
    <Container>
      <Collapse title={title} testID={testID} accessibilityLabel={translate(title)} contentLocation="top">
        <RenderHtml>{children}</RenderHtml>
      </Collapse>
    </Container>
  ) : null;
