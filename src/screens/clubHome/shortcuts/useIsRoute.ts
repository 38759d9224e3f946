import { useNavigation } from '@react-navigation/native';

/** Tells whether a navigator around this screen knows the name. */
export function useIsRoute() {
  const navigation = useNavigation();
  return (name: string) => {
    for (let around = navigation; around; around = around.getParent()!) {
      if (around.getState()?.routeNames.includes(name)) return true;
    }
    return false;
  };
}
