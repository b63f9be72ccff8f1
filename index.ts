import 'expo';
import { registerRootComponent } from 'expo';
import { Root } from '@/shell/Root';
import './src/shell/covered.css';

registerRootComponent(Root);
