import { useNavigation } from '@react-navigation/native';

/** Goes back after an answer, unless the shopper has left meanwhile: the step would take another screen away. */
export function useLeave() {
  const navigation = useNavigation();
  return () => {
    if (navigation.isFocused()) navigation.goBack();
  };
}
