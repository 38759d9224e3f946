import { useWindowDimensions } from 'react-native';
import { BottomSheetNew } from '@/components/BottomSheetNew/BottomSheetNew';
import { Button } from '@/components/Button/Button';
import { Container } from '@/components/Container/Container';
import { GeoMap } from '@/components/GeoMap/GeoMap';
import { StoreMarker } from '@/components/stores/StoreMarker/StoreMarker';
import { Text } from '@/components/Text/Text';
import { useApp } from '@/state/app/AppContext';
import { translate } from '@/translations';
import type { Point } from '@/utils/distanceInMetres';
import { regionOf, type Recommendation } from './recommendation';

interface NearestStoreSheetProps {
  isOpen: boolean;
  recommendedUnit?: Recommendation;
  position?: Point;
  onDismiss: () => void;
  onAccept: () => void;
}

export function NearestStoreSheet({ isOpen, recommendedUnit, position, onDismiss, onAccept }: NearestStoreSheetProps) {
  const logo = useApp().configuration?.consumerApp?.assets?.app?.images?.masterIconNavbar;
  const { height } = useWindowDimensions();
  const { name, clubId, point } = recommendedUnit ?? {};
  const reason = position ? 'nearest' : 'no_location';

  return (
    <BottomSheetNew open={isOpen} isClosable={false} title={`component.nearestUnit.${reason}.title`}>
      <Text fontSize="md" color="black" mb="t3" i18nProps={{ storeName: name }}>
        {`component.nearestUnit.${reason}.text`}
      </Text>
      {point && (
        // On a low screen the buttons must stay in view: nothing else closes the sheet.
        <Container height={Math.min(400, Math.max(120, height - 420))} mb="t3" borderRadius={8} overflow="hidden">
          <GeoMap
            key={`${clubId} ${reason}`}
            testID="clubHomeNearestStoreMapView"
            accessibilityLabel={translate('component.map_view.title')}
            initialRegion={regionOf(point, position)}
            position={position}
          >
            <StoreMarker coordinate={point} name={name} image={logo} />
          </GeoMap>
        </Container>
      )}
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
