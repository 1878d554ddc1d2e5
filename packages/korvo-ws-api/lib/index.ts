export { default as authApi } from './authApi';
export { default as basicApi } from './basicApi';
export { default as expApi } from './expApi';
export { default as hrApi } from './hrApi';
export { default as ossApi } from './ossApi';
export { default as payrollApi } from './payrollApi';
export { default as pmApi } from './pmApi';
export { default as timeApi } from './timeApi';
export { request } from './utils/request';
