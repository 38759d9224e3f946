/*
 * Tells the shopper whether they won a prize, in a bottom sheet driven by the raffle detail
 * context. The result selects the icon, the title and the message by becoming part of their keys:
 * 'winner' leads to raffle_winner_icon and to the texts under result_sheet.winner. A new result
 * therefore needs an icon and both texts under its own name. The button and the sheet's own
 * closing call the same handler, which clears the result.
 */
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { Image } from '@/components/Image/Image';
import { Text } from '@/components/Text/Text';
import { iconPictures } from '@/resources/images/iconPictures';
import { useTheme } from '@/theme';
import { useRaffleDetail } from './RaffleDetailProvider';

export function ResultSheet() {
  const { showResultSheet, raffleResult: result, onToggleResultSheetOpen } = useRaffleDetail();
  const onClose = () => onToggleResultSheetOpen(false);
  // The tint of the icon is a plain style, so it gets the color's value from the theme instead of
  // a theme path.
  const color = useTheme().colors.client.primary.backgroundColor;
  // The result is null while the sheet is closed, and the check on it keeps keys from being built
  // out of null.
  return (
    <BottomSheetNew open={showResultSheet} label="screen.raffle_details.prizes.title" onClose={onClose}>
      {result && (
        <>
          <ScrollView tabIndex={0}>
            <Container gap="t4">
              <Image
                source={iconPictures[`raffle_${result}_icon`]}
                alt=""
                size={100}
                alignSelf="center"
                resizeMode="contain"
                style={{ tintColor: color }}
              />
              <Text
                role="heading"
                fontSize="2xl"
                fontWeight="700"
                color={color}
                textAlign="center"
              >{`screen.raffle_details.result_sheet.${result}.title`}</Text>
              <Text
                fontSize="md"
                color="gray.600"
                textAlign="center"
              >{`screen.raffle_details.result_sheet.${result}.message`}</Text>
            </Container>
          </ScrollView>
          <Button testID="button_raffle_close_result_sheet" variant="primary" mt="t4" onPress={onClose}>
            component.button.ok
          </Button>
        </>
      )}
    </BottomSheetNew>
  );
}
