/*
 * Shows the recommended store in a bottom sheet with a text, a map if the store has coordinates,
 * and two buttons. All of its data and both answers come from the context of NearestStoreProvider,
 * which also decides when the sheet closes. Neither button closes it directly: they record the
 * answer, and the provider's new decision does the rest.
 */
import { useWindowDimensions } from 'react-native';
import { BottomSheetNew, ScrollView } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { GeoMap } from '@/components/GeoMap/GeoMap';
import { CustomMarker } from '@/components/stores/CustomMarker/CustomMarker';
import { Text } from '@/components/Text/Text';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import { useNearestStore } from './NearestStoreProvider';
import { regionOf } from './recommendation';

export function NearestStoreSheet() {
  const { showBottomSheet, recommendedUnit, position, onDismiss, onAccept } = useNearestStore();
  const logo = useApp().configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  // The map takes what the window leaves after 420, within 120 to 400: a window 700 high gives
  // 280, one 500 high gives 120, and one 900 high gives 400.
  const { height } = useWindowDimensions();
  // The sheet stays mounted after it was open, so it must also render without a recommendation.
  const { name, clubId, point } = recommendedUnit ?? {};
  // Selects both the title and the text, and is part of the map's key: another store or reason
  // mounts a new map, which starts from its own initial region.
  const reason = position ? 'nearest' : 'no_location';

  return (
    <BottomSheetNew open={showBottomSheet} isClosable={false} title={`component.nearestUnit.${reason}.title`}>
      {/* The buttons must stay in view: nothing else closes the sheet. */}
      <ScrollView>
        <Text fontSize="md" color="black" mb="t3" i18nProps={{ storeName: name }}>
          {`component.nearestUnit.${reason}.text`}
        </Text>
        {point && (
          <Container height={Math.min(400, Math.max(120, height - 420))} mb="t3" borderRadius={8} overflow="hidden">
            <GeoMap
              key={`${clubId} ${reason}`}
              testID="clubHomeNearestStoreMapView"
              accessibilityLabel={translate('component.map_view.title')}
              initialRegion={regionOf(point, position)}
              position={position}
            >
              <CustomMarker coordinate={point} name={name} image={logo} />
            </GeoMap>
          </Container>
        )}
      </ScrollView>
      <Container flexDirection="row" gap="t3">
        <Button flex={1} px="t2" variant="cancel" testID="clubHomeNearestStoreDimiss" onPress={onDismiss}>
          component.nearestUnit.dimiss
        </Button>
        <Button flex={1} px="t2" testID="clubHomeNearestStoreAccept" onPress={onAccept}>
          component.nearestUnit.button_text
        </Button>
      </Container>
    </BottomSheetNew>
  );
}
