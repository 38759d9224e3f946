export { FlatList as List, ScrollView, TextInput as Input } from 'react-native';
