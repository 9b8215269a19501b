import { createRequestAction } from 'app/state/network/actions';
import { AppConfig } from 'app/utils/config';

export const Utils = { AppConfig, createRequestAction };

export const Modules = {};
