/** The kit's pickers, in one piece that is loaded when the first is opened. */
export { default as DatePicker } from '@ant-design/react-native/es/date-picker';
export { default as Picker } from '@ant-design/react-native/es/picker';
