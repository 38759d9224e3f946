/*
 * Explains how the points campaign works, with pictures and the figures that
 * PointsTutorialProvider supplies. It has two forms: on the first visit it ends with a button that
 * marks the tutorial as done and goes back, later it is a plain page to read. Texts are
 * translation keys, and i18nProps fills in their values.
 */
import type { ImageSourcePropType } from 'react-native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Screen } from '@/components/Screen/Screen';
import { Text } from '@/components/Text/Text';
import { iconPictures } from '@/resources/images/iconPictures';
import { useTheme } from '@/theme';
import type { TranslationKey } from '@/translations';
import { rateText } from '../wording';
import { PointsTutorialProvider, usePointsTutorial } from './PointsTutorialProvider';

export const PointsTutorial = () => (
  <PointsTutorialProvider>
    <PointsTutorialScreen />
  </PointsTutorialProvider>
);

/**
 * The screen has to work offline, as on the first visit its button is the only way out. The
 * figures come from the configuration, so no request is made here.
 */
function PointsTutorialScreen() {
  // tutorialPointsDone decides between the two forms: while it is falsy, the question picture and
  // the button are shown.
  const { valuePoint, amount, metricPoint, datePoint, tutorialPointsDone, handleDoneTutorial } = usePointsTutorial();

  return (
    <Screen worksOffline bgStatusBar="client.primary.backgroundColor">
      <Container gap="t6">
        <Text {...title}>screen.points_tutorial.instructions.title</Text>
        <ImageAndText image={iconPictures.shopping_cart} text="screen.points_tutorial.instructions.description" />
        <Container bg="client.primary.backgroundColor" p="t5" borderRadius={8}>
          <Text
            fontSize="3xl"
            fontWeight="700"
            color="client.primary.color"
            textAlign="center"
            i18nProps={{ value: rateText(valuePoint) }}
          >
            screen.points_tutorial.value
          </Text>
        </Container>
        <ImageAndText isLeft image={iconPictures.points_ticket} text="screen.points_tutorial.description" />
        <Text {...title}>screen.points_tutorial.works.title</Text>
        <ImageAndText
          image={iconPictures.points_voucher}
          text="screen.points_tutorial.works.description"
          endText="screen.points_tutorial.works.end"
        />
        <ImageAndText isLeft image={iconPictures.points_machine} text="screen.points_tutorial.desc" />
        {!tutorialPointsDone && (
          <ImageAndText smImage image={iconPictures.points_question} text="screen.points_tutorial.valid.description" />
        )}
        <Container gap="t2">
          <Text {...title} fontSize="md">
            screen.points_tutorial.valid.title
          </Text>
          <Text {...note} i18nProps={{ value: amount, year: metricPoint }}>
            screen.points_tutorial.valid.info1
          </Text>
          <Text {...note}>screen.points_tutorial.valid.info2</Text>
          <Text {...note} i18nProps={{ date: datePoint }}>
            screen.points_tutorial.valid.info3
          </Text>
        </Container>
        {!tutorialPointsDone && (
          <Button testID="button" size="lg" onPress={handleDoneTutorial}>
            screen.points_tutorial.button
          </Button>
        )}
      </Container>
    </Screen>
  );
}

/**
 * Props spread into the headings. A prop written after the spread wins, which is how the heading
 * above the notes gets the smaller size "md".
 */
const title = { role: 'heading', fontSize: '2xl', fontWeight: '700', textAlign: 'center' } as const;
const note = { fontSize: 'xs', color: 'gray.600', textAlign: 'center' } as const;

/**
 * Both texts are keys, not finished wording, so a text that isn't in the translations fails the
 * type check.
 */
interface ImageAndTextProps {
  image: ImageSourcePropType;
  text: TranslationKey;
  endText?: TranslationKey;
  /** Puts the text on the left. */
  isLeft?: boolean;
  /**
   * Draws the picture at 48 instead of 80. Its column keeps the same width and minimum height, so
   * the texts stay aligned with the other rows.
   */
  smImage?: boolean;
}

/**
 * The picture takes 40% of the row and the text 60%. With isLeft the row is only reversed, so the
 * picture still comes first in the tree. The alt text is empty because the pictures add nothing to
 * the text beside them.
 */
function ImageAndText({ image, text, endText, isLeft = false, smImage = false }: ImageAndTextProps) {
  // The pictures are tinted with the client's primary color, so one set of images fits each theme.
  // Their own colors are lost; only their shape counts.
  const tintColor = useTheme().colors.client.primary.backgroundColor;
  return (
    <Container flexDirection={isLeft ? 'row-reverse' : 'row'} alignItems="center">
      <Container width="40%" minHeight={100} alignItems="center" justifyContent="center">
        <Image source={image} alt="" size={smImage ? 48 : 80} resizeMode="contain" style={{ tintColor }} />
      </Container>
      <Container width="60%">
        <Text fontSize="lg">{text}</Text>
        {endText && (
          <Text fontSize="lg" fontWeight="700">
            {endText}
          </Text>
        )}
      </Container>
    </Container>
  );
}
