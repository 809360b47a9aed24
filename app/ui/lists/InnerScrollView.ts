/** For what scrolls sideways, or within a sheet, a modal or a part of a page. A page is a `PageScrollView`. */
export { ScrollView as InnerScrollView } from 'react-native';
