import { Image } from 'react-native';
import type { PhotoViewProps } from './PhotoView';
import type { SamePort } from './port';

export type Port = SamePort<typeof import('./PhotoView'), typeof import('./PhotoView.web')>;

export const PhotoView = ({ uri, style }: PhotoViewProps) => <Image source={{ uri }} style={style} />;
