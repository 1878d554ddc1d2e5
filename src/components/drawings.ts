// Loaded as one piece: a launch would load what two such pieces share.
export { default as Code } from 'react-native-qrcode-svg';
export { Ring } from './charts/Ring';
