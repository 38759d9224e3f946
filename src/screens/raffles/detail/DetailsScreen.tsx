/*
 * Builds the main view of a raffle from its record: banner and title, a description that folds,
 * buttons to the sub-screens, a link to the rules and the prizes. The raffle comes in as a prop,
 * while the buttons and the link call onChangeActiveScreen of the raffle detail context, which
 * swaps the sub-screen or opens the rules route. Optional parts such as the dates, the products
 * button and the prizes are left out when their data is missing. Local state exists in the
 * description alone, which tracks whether it is folded and whether it needs a toggle.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, type ImageSourcePropType } from 'react-native';
import type { RaffleFragment } from '@/api/types.generated';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { IconButton } from '@/components/IconButton/IconButton';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { iconPictures } from '@/resources/images/iconPictures';
import { readingColumn, useTheme } from '@/theme';
import { translate, type TranslationKey } from '@/translations';
import { dateHelper } from '@/utils/dateHelper';
import { Banner } from '../Picture';
import { TextLink } from '../TextLink';
import { registerNumber } from '../wording';
import { Prizes } from './Prizes';
import { useRaffleDetail } from './RaffleDetailProvider';

export function DetailsScreen({ raffle }: { raffle: RaffleFragment }) {
  const { onChangeActiveScreen } = useRaffleDetail();
  // Either count above 0 shows the products button, and groups take precedence as its target: with
  // 12 products in 3 groups it opens the list of groups, with 12 products and no groups the plain
  // list. A raffle without rules has neither count, so the button is hidden.
  const { totalProducts, totalProductGroups } = raffle.rules ?? {};
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.column}>
      <Header raffle={raffle} />
      <Container px="t4" pb="t4" gap="t3">
        {raffle.app_description ? <CollapsibleDescription description={raffle.app_description} /> : null}
        <Options
          hasProducts={Boolean(totalProducts || totalProductGroups)}
          onCouponsClick={() => onChangeActiveScreen('lucky_numbers')}
          onProductsClick={() => onChangeActiveScreen(totalProductGroups ? 'products_groups' : 'products')}
        />
        <TextLink onPress={() => onChangeActiveScreen('rules')}>screen.raffle_details.rules</TextLink>
      </Container>
      {raffle.prizes?.length ? <Prizes prizes={raffle.prizes} /> : null}
    </ScrollView>
  );
}

function Header({ raffle: { banner_url, title, register_number, start_date, end_date } }: { raffle: RaffleFragment }) {
  const { colorScheme } = useTheme().components.raffleDetailHeader;
  // The lines for the number and the dates share these props. Outside the MINIMAL scheme the color
  // stays undefined, so no fixed gray is forced on top of the scheme.
  const line = { colorScheme, color: colorScheme === 'MINIMAL' ? 'gray.600' : undefined, textAlign: 'center' } as const;
  return (
    <>
      <Banner url={banner_url} />
      <Container colorScheme={colorScheme} p="t4" gap="t1">
        <Text
          raw
          alternative
          role="heading"
          colorScheme={colorScheme}
          fontSize="3xl"
          fontWeight="700"
          textAlign="center"
        >
          {title?.toUpperCase()}
        </Text>
        {register_number ? (
          <Text {...line} i18nProps={{ number: registerNumber(register_number) }}>
            screen.raffle_details.number
          </Text>
        ) : null}
        {start_date && end_date ? (
          <Text
            {...line}
            fontSize="xs"
            i18nProps={{ startDate: dateHelper.convert(start_date), endDate: dateHelper.convert(end_date) }}
          >
            screen.raffle_details.date
          </Text>
        ) : null}
      </Container>
    </>
  );
}

/**
 * These two values set both the folded height and the threshold in onLayout, so the toggle stays
 * in line with the folding when one of them changes.
 */
const COLLAPSED_LINES = 4;
const LINE_HEIGHT = 20;

function CollapsibleDescription({ description }: { description: string }) {
  const { fontScale } = useWindowDimensions();
  const [isCollapsed, setIsCollapsed] = useState(true);
  // Once set, this stays true for as long as the component is mounted. The toggle therefore
  // remains after the text unfolds, and the shopper can fold it again.
  const [needsToggle, setNeedsToggle] = useState(false);
  // The cast to const keeps the literal type of the key, so TypeScript can check it against the
  // known translation keys.
  const label = `screen.raffle_details.folded_description_action.${isCollapsed ? 'expand' : 'collapse'}` as const;

  return (
    <Container pt="t2">
      <Text
        raw
        color="gray.700"
        lineHeight={LINE_HEIGHT}
        numberOfLines={isCollapsed ? COLLAPSED_LINES : undefined}
        onPress={isCollapsed ? () => setIsCollapsed(false) : undefined}
        // Measured by its height, because browsers don't report the lines of a text.
        onLayout={({ nativeEvent }) => {
          // The layout height includes the font scale, so the line height is multiplied by it too.
          // At a scale of 1.5 a line is 30 high: a height of 120 gives 4 and shows the toggle, a
          // height of 90 gives 3 and doesn't. Rounding absorbs fractions of a pixel in the
          // measured height.
          if (Math.round(nativeEvent.layout.height / (LINE_HEIGHT * fontScale)) >= COLLAPSED_LINES)
            setNeedsToggle(true);
        }}
      >
        {description}
      </Text>
      {needsToggle && (
        <IconButton
          label={label}
          LabelProps={{ fontSize: 'sm' }}
          iconName={isCollapsed ? 'chevron-down' : 'chevron-up'}
          iconSize="xs"
          color="gray.700"
          aria-expanded={!isCollapsed}
          alignSelf="center"
          mt="t2"
          onPress={() => setIsCollapsed(!isCollapsed)}
        />
      )}
    </Container>
  );
}

interface OptionsProps {
  /**
   * When false, the products button is left out and the coupons button takes the full width of the
   * row.
   */
  hasProducts: boolean;
  onCouponsClick: () => void;
  onProductsClick: () => void;
}

const Options = ({ hasProducts, onCouponsClick, onProductsClick }: OptionsProps) => (
  <Container flexDirection="row" gap="t3" mt="t2">
    <Option
      testID="coupons_button"
      icon={iconPictures.raffle_coupons}
      label="screen.raffle_details.coupons_button"
      onPress={onCouponsClick}
    />
    {hasProducts && (
      <Option
        testID="products_button"
        icon={iconPictures.raffle_products}
        label="screen.raffle_details.products_button"
        onPress={onProductsClick}
      />
    )}
  </Container>
);

interface OptionProps {
  icon: ImageSourcePropType;
  /**
   * A translation key, not the finished text: Option translates it for screen readers, and Text
   * receives the key itself.
   */
  label: TranslationKey;
  testID: string;
  onPress: () => void;
}

/**
 * The remaining props, testID and onPress, go straight to the button. The picture has an empty alt
 * because the button already carries the label.
 */
function Option({ icon, label, ...props }: OptionProps) {
  const tintColor = useTheme().colors.gray[700];
  return (
    <Button {...props} accessibilityLabel={translate(label)} variant="cancel" flex={1} px="t2" py="t3">
      <Image source={icon} alt="" size={28} resizeMode="contain" style={{ tintColor }} />
      <Text mt="t1" fontSize="xs" fontWeight="600" color="gray.700" textAlign="center">
        {label}
      </Text>
    </Button>
  );
}

/**
 * Growing to at least the height of the scroll view lets the prizes, which grow too, extend their
 * colored background to the bottom when the content is short.
 */
const styles = StyleSheet.create({ column: { flexGrow: 1, ...readingColumn } });
