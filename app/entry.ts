import './global.css';
import './start';
import 'expo-router/entry';
