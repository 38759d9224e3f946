/*
 * Lays out one page of the swiper: title, picture and text in a scrolling area, with the step's
 * own content and the buttons fixed below it. The page takes its step and index as props but reads
 * the rest from the swiper context, so it must be rendered inside SwiperProvider. The buttons act
 * through that context's goToNext and goToLast, which move the pager.
 */
import { ScrollView, useWindowDimensions } from 'react-native';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { Touchable } from '@/components/Touchable/Touchable';
import { useColorScheme, useTheme } from '@/theme';
import { translate } from '@/translations';
import { useSwiper, type Step } from './SwiperProvider';

/**
 * The widest a page gets; in wider windows it's centred.
 */
const WIDTH = 550;

export function StepPage({ step: { title, image, text, addInContent }, index }: { step: Step; index: number }) {
  // This is the index of the last step, not a count: with three steps it is 2, so the pages 0 and
  // 1 get buttons and page 2 doesn't.
  const { totalSteps } = useSwiper();
  const window = useWindowDimensions();
  // The picture may be as high as 16:9 at this width: 390 gives 219, and a window of 1024 is cut
  // to 550, which gives 309.
  const width = Math.min(window.width, WIDTH);

  return (
    <Container flex={1} width="100%" maxWidth={WIDTH} alignSelf="center" bg="white">
      <ScrollView contentContainerStyle={{ flexGrow: 1, justifyContent: 'center', gap: 8 }}>
        <Container minHeight={50} px="t4" py="t2" justifyContent="center">
          {title !== '' && (
            <Text raw role="heading" fontSize="3xl" fontWeight="600" textAlign="center">
              {title}
            </Text>
          )}
        </Container>
        {image && (
          <Image
            source={{ uri: image }}
            resizeMode="contain"
            width={width}
            // In a low window it shrinks to leave room for the text.
            height={80}
            flexGrow={1}
            maxHeight={Math.round((width * 9) / 16)}
          />
        )}
        <Text raw fontSize="lg" textAlign="center" p="t4">
          {text}
        </Text>
      </ScrollView>
      <Container px="t4" pt="t2" gap="t2">
        {addInContent}
        {index !== totalSteps && <Actions step={index + 1} />}
      </Container>
    </Container>
  );
}

/**
 * Takes the step's number counted from 1, which goes into the test IDs. The two buttons can be
 * switched off separately.
 */
function Actions({ step }: { step: number }) {
  const { nextButton, skipAllButton, goToNext, goToLast } = useSwiper();
  const { composition } = useTheme().colors.client;
  const colors = useColorScheme().composeClientColors({ colorScheme: composition });
  return (
    <>
      {nextButton && (
        <Button
          size="lg"
          color={colors?.color}
          bgColor={colors?.backgroundColor}
          testID={`tutorialButtonStep_${step}`}
          accessibilityLabel={translate('accessibility.component.swiper.next_button')}
          onPress={goToNext}
        >
          component.swiper.next_step
        </Button>
      )}
      {skipAllButton && (
        <Touchable
          testID={`tutorialButtonSkip_${step}`}
          accessibilityLabel={translate('accessibility.component.swiper.skip_all_tutorial')}
          alignSelf="center"
          justifyContent="center"
          minHeight={44}
          px="t4"
          onPress={goToLast}
        >
          <Text fontSize="md" fontWeight="600" color="gray.500">
            component.swiper.skip_tutorial
          </Text>
        </Touchable>
      )}
    </>
  );
}
