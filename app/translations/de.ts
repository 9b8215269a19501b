import { messageCatalog } from 'app/utils/messages';

export default messageCatalog({});
