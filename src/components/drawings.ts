// One chunk for both: what two chunks share would be loaded at every launch.
export { default as Code } from 'react-native-qrcode-svg';
export { Ring } from './charts/Ring';
