/** A kana, and below it its words: written form, reading, and the meaning in the six languages. */
export const KANA_EXAMPLE_ROWS = `
あ
雨 | あめ | rain | 雨 | 雨 | 비 | pluie | lluvia
青い | あおい | blue | 蓝色的 | 藍色的 | 파란 | bleu | azul
朝 | あさ | morning | 早上 | 早上 | 아침 | matin | mañana
ア
アイス | アイス | ice cream | 冰淇淋 | 冰淇淋 | 아이스크림 | glace | helado
アニメ | アニメ | anime | 动漫 | 動畫 | 애니메이션 | anime | anime
アメリカ | アメリカ | United States | 美国 | 美國 | 미국 | États-Unis | Estados Unidos
い
犬 | いぬ | dog | 狗 | 狗 | 개 | chien | perro
家 | いえ | house | 家 | 家 | 집 | maison | casa
石 | いし | stone | 石头 | 石頭 | 돌 | pierre | piedra
イ
イタリア | イタリア | Italy | 意大利 | 義大利 | 이탈리아 | Italie | Italia
イルカ | イルカ | dolphin | 海豚 | 海豚 | 돌고래 | dauphin | delfín
タイヤ | タイヤ | tire | 轮胎 | 輪胎 | 타이어 | pneu | neumático
う
海 | うみ | sea | 大海 | 大海 | 바다 | mer | mar
牛 | うし | cow | 牛 | 牛 | 소 | vache | vaca
歌 | うた | song | 歌曲 | 歌曲 | 노래 | chanson | canción
ウ
ウール | ウール | wool | 羊毛 | 羊毛 | 양모 | laine | lana
ウサギ | ウサギ | rabbit | 兔子 | 兔子 | 토끼 | lapin | conejo
ブラウス | ブラウス | blouse | 女式衬衫 | 女用襯衫 | 블라우스 | chemisier | blusa
え
駅 | えき | station | 车站 | 車站 | 역 | gare | estación
絵 | え | picture | 画 | 畫 | 그림 | dessin | dibujo
鉛筆 | えんぴつ | pencil | 铅笔 | 鉛筆 | 연필 | crayon | lápiz
エ
エアコン | エアコン | air conditioner | 空调 | 冷氣機 | 에어컨 | climatiseur | aire acondicionado
エレベーター | エレベーター | elevator | 电梯 | 電梯 | 엘리베이터 | ascenseur | ascensor
エビ | エビ | shrimp | 虾 | 蝦子 | 새우 | crevette | gamba
お
お茶 | おちゃ | tea | 茶 | 茶 | 차 | thé | té
音 | おと | sound | 声音 | 聲音 | 소리 | son | sonido
男 | おとこ | man | 男人 | 男人 | 남자 | homme | hombre
オ
オレンジ | オレンジ | orange | 橙子 | 柳橙 | 오렌지 | orange | naranja
オムレツ | オムレツ | omelet | 煎蛋卷 | 歐姆蛋 | 오믈렛 | omelette | tortilla francesa
ラジオ | ラジオ | radio | 收音机 | 收音機 | 라디오 | radio | radio
か
傘 | かさ | umbrella | 雨伞 | 雨傘 | 우산 | parapluie | paraguas
川 | かわ | river | 河流 | 河流 | 강 | rivière | río
紙 | かみ | paper | 纸 | 紙 | 종이 | papier | papel
カ
カメラ | カメラ | camera | 相机 | 相機 | 카메라 | appareil photo | cámara
カレー | カレー | curry | 咖喱 | 咖哩 | 카레 | curry | curry
カード | カード | card | 卡片 | 卡片 | 카드 | carte | tarjeta
き
木 | き | tree | 树 | 樹 | 나무 | arbre | árbol
北 | きた | north | 北边 | 北邊 | 북쪽 | nord | norte
黄色 | きいろ | yellow | 黄色 | 黃色 | 노란색 | jaune | amarillo
キ
キウイ | キウイ | kiwi fruit | 猕猴桃 | 奇異果 | 키위 | kiwi | kiwi
キッチン | キッチン | kitchen | 厨房 | 廚房 | 부엌 | cuisine | cocina
スキー | スキー | skiing | 滑雪 | 滑雪 | 스키 | ski | esquí
く
車 | くるま | car | 汽车 | 汽車 | 자동차 | voiture | coche
口 | くち | mouth | 嘴 | 嘴巴 | 입 | bouche | boca
靴 | くつ | shoes | 鞋子 | 鞋子 | 신발 | chaussures | zapatos
ク
クラス | クラス | class | 班级 | 班級 | 반 | classe | clase
クリスマス | クリスマス | Christmas | 圣诞节 | 聖誕節 | 크리스마스 | Noël | Navidad
マスク | マスク | mask | 口罩 | 口罩 | 마스크 | masque | mascarilla
け
煙 | けむり | smoke | 烟 | 煙 | 연기 | fumée | humo
景色 | けしき | scenery | 景色 | 景色 | 경치 | paysage | paisaje
池 | いけ | pond | 池塘 | 池塘 | 연못 | étang | estanque
ケ
ケチャップ | ケチャップ | ketchup | 番茄酱 | 番茄醬 | 케첩 | ketchup | kétchup
ポケット | ポケット | pocket | 口袋 | 口袋 | 주머니 | poche | bolsillo
ケース | ケース | case | 盒子 | 盒子 | 케이스 | étui | estuche
こ
子供 | こども | child | 孩子 | 孩子 | 아이 | enfant | niño
声 | こえ | voice | 嗓音 | 嗓音 | 목소리 | voix | voz
心 | こころ | heart | 内心 | 內心 | 마음 | cœur | corazón
コ
コップ | コップ | glass | 杯子 | 杯子 | 컵 | verre | vaso
コート | コート | coat | 大衣 | 大衣 | 코트 | manteau | abrigo
ココア | ココア | cocoa | 可可 | 可可 | 코코아 | chocolat chaud | cacao
さ
魚 | さかな | fish | 鱼 | 魚 | 물고기 | poisson | pez
桜 | さくら | cherry blossom | 樱花 | 櫻花 | 벚꽃 | fleur de cerisier | flor de cerezo
砂糖 | さとう | sugar | 糖 | 糖 | 설탕 | sucre | azúcar
サ
サラダ | サラダ | salad | 沙拉 | 沙拉 | 샐러드 | salade | ensalada
サッカー | サッカー | soccer | 足球 | 足球 | 축구 | football | fútbol
サイズ | サイズ | size | 尺寸 | 尺寸 | 크기 | taille | talla
し
塩 | しお | salt | 盐 | 鹽 | 소금 | sel | sal
島 | しま | island | 岛屿 | 島嶼 | 섬 | île | isla
白い | しろい | white | 白色的 | 白色的 | 하얀 | blanc | blanco
シ
シール | シール | sticker | 贴纸 | 貼紙 | 스티커 | autocollant | pegatina
シンプル | シンプル | simple | 简单的 | 簡單的 | 단순한 | simple | sencillo
タクシー | タクシー | taxi | 出租车 | 計程車 | 택시 | taxi | taxi
す
寿司 | すし | sushi | 寿司 | 壽司 | 초밥 | sushi | sushi
砂 | すな | sand | 沙子 | 沙子 | 모래 | sable | arena
涼しい | すずしい | cool | 凉爽的 | 涼爽的 | 시원한 | frais | fresco
ス
スープ | スープ | soup | 汤 | 湯 | 수프 | soupe | sopa
スポーツ | スポーツ | sports | 体育运动 | 運動 | 스포츠 | sport | deporte
バス | バス | bus | 公共汽车 | 公車 | 버스 | bus | autobús
せ
先生 | せんせい | teacher | 老师 | 老師 | 선생님 | professeur | profesor
世界 | せかい | world | 世界 | 世界 | 세계 | monde | mundo
背中 | せなか | back | 后背 | 背部 | 등 | dos | espalda
セ
セーター | セーター | sweater | 毛衣 | 毛衣 | 스웨터 | pull | jersey
センチ | センチ | centimeter | 厘米 | 公分 | 센티미터 | centimètre | centímetro
セロリ | セロリ | celery | 芹菜 | 芹菜 | 셀러리 | céleri | apio
そ
空 | そら | sky | 天空 | 天空 | 하늘 | ciel | cielo
外 | そと | outside | 外面 | 外面 | 밖 | dehors | afuera
掃除 | そうじ | cleaning | 打扫 | 打掃 | 청소 | ménage | limpieza
ソ
ソース | ソース | sauce | 酱汁 | 醬汁 | 소스 | sauce | salsa
ソファー | ソファー | sofa | 沙发 | 沙發 | 소파 | canapé | sofá
パソコン | パソコン | personal computer | 个人电脑 | 個人電腦 | 개인용 컴퓨터 | ordinateur personnel | ordenador personal
た
卵 | たまご | egg | 鸡蛋 | 雞蛋 | 달걀 | œuf | huevo
竹 | たけ | bamboo | 竹子 | 竹子 | 대나무 | bambou | bambú
高い | たかい | high | 高的 | 高的 | 높은 | haut | alto
タ
タオル | タオル | towel | 毛巾 | 毛巾 | 수건 | serviette | toalla
タイ | タイ | Thailand | 泰国 | 泰國 | 태국 | Thaïlande | Tailandia
データ | データ | data | 数据 | 資料 | 데이터 | données | datos
ち
血 | ち | blood | 血 | 血 | 피 | sang | sangre
父 | ちち | father | 父亲 | 父親 | 아버지 | père | padre
小さい | ちいさい | small | 小的 | 小的 | 작은 | petit | pequeño
チ
チーズ | チーズ | cheese | 奶酪 | 起司 | 치즈 | fromage | queso
チーム | チーム | team | 团队 | 團隊 | 팀 | équipe | equipo
スイッチ | スイッチ | switch | 开关 | 開關 | 스위치 | interrupteur | interruptor
つ
月 | つき | moon | 月亮 | 月亮 | 달 | lune | luna
机 | つくえ | desk | 书桌 | 書桌 | 책상 | bureau | escritorio
冷たい | つめたい | cold to the touch | 冰凉的 | 冰涼的 | 차가운 | froid | frío
ツ
ツアー | ツアー | group tour | 旅行团 | 旅行團 | 단체 여행 | voyage organisé | viaje organizado
シャツ | シャツ | shirt | 衬衫 | 襯衫 | 셔츠 | chemise | camisa
ドイツ | ドイツ | Germany | 德国 | 德國 | 독일 | Allemagne | Alemania
て
手 | て | hand | 手 | 手 | 손 | main | mano
手紙 | てがみ | letter | 信 | 信 | 편지 | lettre | carta
天気 | てんき | weather | 天气 | 天氣 | 날씨 | météo | tiempo
テ
テーブル | テーブル | table | 桌子 | 桌子 | 탁자 | table | mesa
テレビ | テレビ | television | 电视 | 電視 | 텔레비전 | télévision | televisión
ホテル | ホテル | hotel | 酒店 | 飯店 | 호텔 | hôtel | hotel
と
鳥 | とり | bird | 鸟 | 鳥 | 새 | oiseau | pájaro
時計 | とけい | clock | 钟表 | 時鐘 | 시계 | horloge | reloj
友達 | ともだち | friend | 朋友 | 朋友 | 친구 | ami | amigo
ト
トマト | トマト | tomato | 番茄 | 番茄 | 토마토 | tomate | tomate
トイレ | トイレ | toilet | 厕所 | 廁所 | 화장실 | toilettes | aseo
テスト | テスト | test | 测验 | 測驗 | 시험 | test | examen
な
夏 | なつ | summer | 夏天 | 夏天 | 여름 | été | verano
名前 | なまえ | name | 名字 | 名字 | 이름 | nom | nombre
中 | なか | inside | 里面 | 裡面 | 안 | intérieur | interior
ナ
ナイフ | ナイフ | knife | 刀 | 刀子 | 칼 | couteau | cuchillo
バナナ | バナナ | banana | 香蕉 | 香蕉 | 바나나 | banane | plátano
カナダ | カナダ | Canada | 加拿大 | 加拿大 | 캐나다 | Canada | Canadá
に
肉 | にく | meat | 肉 | 肉 | 고기 | viande | carne
西 | にし | west | 西边 | 西邊 | 서쪽 | ouest | oeste
庭 | にわ | garden | 庭院 | 庭院 | 정원 | jardin | jardín
ニ
テニス | テニス | tennis | 网球 | 網球 | 테니스 | tennis | tenis
ビニール | ビニール | plastic | 塑料 | 塑膠 | 비닐 | plastique | plástico
カーニバル | カーニバル | carnival | 狂欢节 | 嘉年華 | 카니발 | carnaval | carnaval
ぬ
布 | ぬの | cloth | 布 | 布 | 천 | tissu | tela
絹 | きぬ | silk | 丝绸 | 絲綢 | 비단 | soie | seda
沼 | ぬま | swamp | 沼泽 | 沼澤 | 늪 | marais | pantano
ヌ
ヌードル | ヌードル | noodles | 面条 | 麵條 | 국수 | nouilles | fideos
カヌー | カヌー | canoe | 独木舟 | 獨木舟 | 카누 | canoë | canoa
マドレーヌ | マドレーヌ | madeleine | 玛德琳蛋糕 | 瑪德蓮蛋糕 | 마들렌 | madeleine | magdalena
ね
猫 | ねこ | cat | 猫 | 貓 | 고양이 | chat | gato
熱 | ねつ | fever | 发烧 | 發燒 | 열 | fièvre | fiebre
お金 | おかね | money | 钱 | 錢 | 돈 | argent | dinero
ネ
ネクタイ | ネクタイ | necktie | 领带 | 領帶 | 넥타이 | cravate | corbata
ネット | ネット | internet | 网络 | 網路 | 인터넷 | internet | internet
トンネル | トンネル | tunnel | 隧道 | 隧道 | 터널 | tunnel | túnel
の
飲み物 | のみもの | drink | 饮料 | 飲料 | 음료 | boisson | bebida
喉 | のど | throat | 喉咙 | 喉嚨 | 목 | gorge | garganta
乗り物 | のりもの | vehicle | 交通工具 | 交通工具 | 탈것 | véhicule | vehículo
ノ
ピアノ | ピアノ | piano | 钢琴 | 鋼琴 | 피아노 | piano | piano
ノック | ノック | knock on a door | 敲门 | 敲門 | 노크 | coup à la porte | golpe en la puerta
カジノ | カジノ | casino | 赌场 | 賭場 | 카지노 | casino | casino
は
花 | はな | flower | 花 | 花 | 꽃 | fleur | flor
箱 | はこ | box | 箱子 | 箱子 | 상자 | boîte | caja
春 | はる | spring | 春天 | 春天 | 봄 | printemps | primavera
ハ
ハンカチ | ハンカチ | handkerchief | 手帕 | 手帕 | 손수건 | mouchoir | pañuelo
ハム | ハム | ham | 火腿 | 火腿 | 햄 | jambon | jamón
ハート | ハート | heart shape | 心形 | 心形 | 하트 | cœur | corazón
ひ
火 | ひ | fire | 火 | 火 | 불 | feu | fuego
人 | ひと | person | 人 | 人 | 사람 | personne | persona
光 | ひかり | light | 光 | 光 | 빛 | lumière | luz
ヒ
ヒーター | ヒーター | heater | 取暖器 | 暖氣機 | 난로 | chauffage | calefactor
ヒント | ヒント | hint | 提示 | 提示 | 힌트 | indice | pista
ヒーロー | ヒーロー | hero | 英雄 | 英雄 | 영웅 | héros | héroe
ふ
冬 | ふゆ | winter | 冬天 | 冬天 | 겨울 | hiver | invierno
船 | ふね | ship | 船 | 船 | 배 | bateau | barco
服 | ふく | clothes | 衣服 | 衣服 | 옷 | vêtements | ropa
フ
フランス | フランス | France | 法国 | 法國 | 프랑스 | France | Francia
フルーツ | フルーツ | fruit | 水果 | 水果 | 과일 | fruit | fruta
スカーフ | スカーフ | headscarf | 丝巾 | 絲巾 | 스카프 | foulard | pañuelo de cuello
へ
部屋 | へや | room | 房间 | 房間 | 방 | pièce | habitación
蛇 | へび | snake | 蛇 | 蛇 | 뱀 | serpent | serpiente
平和 | へいわ | peace | 和平 | 和平 | 평화 | paix | paz
ヘ
ヘルメット | ヘルメット | helmet | 头盔 | 安全帽 | 헬멧 | casque | casco
ヘリコプター | ヘリコプター | helicopter | 直升机 | 直升機 | 헬리콥터 | hélicoptère | helicóptero
ヘッドホン | ヘッドホン | headphones | 耳机 | 耳機 | 헤드폰 | casque audio | auriculares
ほ
本 | ほん | book | 书 | 書 | 책 | livre | libro
星 | ほし | star | 星星 | 星星 | 별 | étoile | estrella
骨 | ほね | bone | 骨头 | 骨頭 | 뼈 | os | hueso
ホ
ホーム | ホーム | station platform | 站台 | 月台 | 승강장 | quai | andén
ホース | ホース | hose | 软管 | 水管 | 호스 | tuyau d’arrosage | manguera
ホール | ホール | hall | 大厅 | 大廳 | 홀 | salle | sala
ま
窓 | まど | window | 窗户 | 窗戶 | 창문 | fenêtre | ventana
町 | まち | town | 城镇 | 城鎮 | 동네 | ville | pueblo
枕 | まくら | pillow | 枕头 | 枕頭 | 베개 | oreiller | almohada
マ
マッチ | マッチ | match | 火柴 | 火柴 | 성냥 | allumette | cerilla
マフラー | マフラー | scarf | 围巾 | 圍巾 | 목도리 | écharpe | bufanda
ママ | ママ | mom | 妈妈 | 媽媽 | 엄마 | maman | mamá
み
水 | みず | water | 水 | 水 | 물 | eau | agua
耳 | みみ | ear | 耳朵 | 耳朵 | 귀 | oreille | oreja
道 | みち | road | 道路 | 道路 | 길 | chemin | camino
ミ
ミルク | ミルク | milk | 牛奶 | 牛奶 | 우유 | lait | leche
ミカン | ミカン | mandarin orange | 橘子 | 橘子 | 귤 | mandarine | mandarina
ゴミ | ゴミ | trash | 垃圾 | 垃圾 | 쓰레기 | ordures | basura
む
虫 | むし | insect | 虫子 | 蟲子 | 벌레 | insecte | insecto
村 | むら | village | 村庄 | 村莊 | 마을 | village | aldea
昔 | むかし | long ago | 从前 | 從前 | 옛날 | autrefois | antaño
ム
ゲーム | ゲーム | game | 游戏 | 遊戲 | 게임 | jeu | juego
ゴム | ゴム | rubber | 橡胶 | 橡膠 | 고무 | caoutchouc | caucho
アルバム | アルバム | album | 相册 | 相簿 | 앨범 | album | álbum
め
目 | め | eye | 眼睛 | 眼睛 | 눈 | œil | ojo
飴 | あめ | hard candy | 糖果 | 糖果 | 사탕 | bonbon | caramelo
眼鏡 | めがね | glasses | 眼镜 | 眼鏡 | 안경 | lunettes | gafas
メ
メール | メール | e-mail | 电子邮件 | 電子郵件 | 이메일 | e-mail | correo electrónico
メニュー | メニュー | menu | 菜单 | 菜單 | 메뉴 | menu | menú
メートル | メートル | meter | 米 | 公尺 | 미터 | mètre | metro
も
森 | もり | forest | 森林 | 森林 | 숲 | forêt | bosque
桃 | もも | peach | 桃子 | 桃子 | 복숭아 | pêche | melocotón
門 | もん | gate | 大门 | 大門 | 대문 | portail | portón
モ
メモ | メモ | note | 便条 | 便條 | 메모 | note | nota
モデル | モデル | fashion model | 模特 | 模特兒 | 모델 | mannequin | modelo
レモン | レモン | lemon | 柠檬 | 檸檬 | 레몬 | citron | limón
や
山 | やま | mountain | 山 | 山 | 산 | montagne | montaña
野菜 | やさい | vegetables | 蔬菜 | 蔬菜 | 채소 | légumes | verduras
安い | やすい | cheap | 便宜的 | 便宜的 | 싼 | bon marché | barato
ヤ
イヤリング | イヤリング | earrings | 耳环 | 耳環 | 귀걸이 | boucles d’oreilles | pendientes
ダイヤ | ダイヤ | diamond | 钻石 | 鑽石 | 다이아몬드 | diamant | diamante
ヤギ | ヤギ | goat | 山羊 | 山羊 | 염소 | chèvre | cabra
ゆ
雪 | ゆき | snow | 雪 | 雪 | 눈 | neige | nieve
夢 | ゆめ | dream | 梦 | 夢 | 꿈 | rêve | sueño
指 | ゆび | finger | 手指 | 手指 | 손가락 | doigt | dedo
ユ
ユーモア | ユーモア | humor | 幽默 | 幽默 | 유머 | humour | humor
ユニホーム | ユニホーム | uniform | 制服 | 制服 | 유니폼 | uniforme | uniforme
ユーロ | ユーロ | euro | 欧元 | 歐元 | 유로 | euro | euro
よ
夜 | よる | night | 夜晚 | 夜晚 | 밤 | nuit | noche
横 | よこ | side | 旁边 | 旁邊 | 옆 | côté | lado
読む | よむ | to read | 读 | 讀 | 읽다 | lire | leer
ヨ
ヨーロッパ | ヨーロッパ | Europe | 欧洲 | 歐洲 | 유럽 | Europe | Europa
ヨーグルト | ヨーグルト | yogurt | 酸奶 | 優格 | 요구르트 | yaourt | yogur
ヨット | ヨット | sailboat | 帆船 | 帆船 | 요트 | voilier | velero
ら
来年 | らいねん | next year | 明年 | 明年 | 내년 | l’année prochaine | el año que viene
皿 | さら | plate | 盘子 | 盤子 | 접시 | assiette | plato
寺 | てら | Buddhist temple | 寺庙 | 寺廟 | 절 | temple bouddhiste | templo budista
ラ
ラーメン | ラーメン | ramen | 拉面 | 拉麵 | 라멘 | ramen | ramen
ライオン | ライオン | lion | 狮子 | 獅子 | 사자 | lion | león
カラオケ | カラオケ | karaoke | 卡拉OK | 卡拉OK | 노래방 | karaoké | karaoke
り
りんご | りんご | apple | 苹果 | 蘋果 | 사과 | pomme | manzana
理由 | りゆう | reason | 理由 | 理由 | 이유 | raison | razón
祭り | まつり | festival | 祭典 | 祭典 | 축제 | fête | festival
リ
リボン | リボン | ribbon | 丝带 | 緞帶 | 리본 | ruban | lazo
リモコン | リモコン | remote control | 遥控器 | 遙控器 | 리모컨 | télécommande | mando a distancia
アフリカ | アフリカ | Africa | 非洲 | 非洲 | 아프리카 | Afrique | África
る
猿 | さる | monkey | 猴子 | 猴子 | 원숭이 | singe | mono
昼 | ひる | daytime | 白天 | 白天 | 낮 | journée | día
くるみ | くるみ | walnut | 核桃 | 核桃 | 호두 | noix | nuez
ル
ルール | ルール | rule | 规则 | 規則 | 규칙 | règle | regla
ビル | ビル | building | 大楼 | 大樓 | 건물 | immeuble | edificio
ボール | ボール | ball | 球 | 球 | 공 | balle | pelota
れ
冷蔵庫 | れいぞうこ | refrigerator | 冰箱 | 冰箱 | 냉장고 | réfrigérateur | nevera
歴史 | れきし | history | 历史 | 歷史 | 역사 | histoire | historia
これ | これ | this | 这个 | 這個 | 이것 | ceci | esto
レ
レストラン | レストラン | restaurant | 餐厅 | 餐廳 | 레스토랑 | restaurant | restaurante
レジ | レジ | cash register | 收银台 | 收銀台 | 계산대 | caisse | caja
レタス | レタス | lettuce | 生菜 | 萵苣 | 양상추 | laitue | lechuga
ろ
六 | ろく | six | 六 | 六 | 육 | six | seis
色 | いろ | color | 颜色 | 顏色 | 색 | couleur | color
後ろ | うしろ | behind | 后面 | 後面 | 뒤 | derrière | detrás
ロ
ロボット | ロボット | robot | 机器人 | 機器人 | 로봇 | robot | robot
ロシア | ロシア | Russia | 俄罗斯 | 俄羅斯 | 러시아 | Russie | Rusia
ロープ | ロープ | rope | 绳子 | 繩子 | 밧줄 | corde | cuerda
わ
私 | わたし | I | 我 | 我 | 나 | je | yo
若い | わかい | young | 年轻的 | 年輕的 | 젊은 | jeune | joven
笑う | わらう | to laugh | 笑 | 笑 | 웃다 | rire | reír
ワ
ワイン | ワイン | wine | 葡萄酒 | 葡萄酒 | 와인 | vin | vino
シャワー | シャワー | shower | 淋浴 | 淋浴 | 샤워 | douche | ducha
ハワイ | ハワイ | Hawaii | 夏威夷 | 夏威夷 | 하와이 | Hawaï | Hawái
を
を | を | object particle | 宾语助词 | 受詞助詞 | 목적격 조사 | particule d’objet | partícula de objeto
ん
新聞 | しんぶん | newspaper | 报纸 | 報紙 | 신문 | journal | periódico
電話 | でんわ | telephone | 电话 | 電話 | 전화 | téléphone | teléfono
人間 | にんげん | human being | 人类 | 人類 | 인간 | être humain | ser humano
ン
パン | パン | bread | 面包 | 麵包 | 빵 | pain | pan
ペン | ペン | pen | 笔 | 筆 | 펜 | stylo | bolígrafo
ボタン | ボタン | button | 纽扣 | 鈕扣 | 단추 | bouton | botón
が
学生 | がくせい | student | 学生 | 學生 | 학생 | étudiant | estudiante
外国 | がいこく | foreign country | 外国 | 外國 | 외국 | pays étranger | país extranjero
鏡 | かがみ | mirror | 镜子 | 鏡子 | 거울 | miroir | espejo
ガ
ガラス | ガラス | glass | 玻璃 | 玻璃 | 유리 | verre | vidrio
ガム | ガム | chewing gum | 口香糖 | 口香糖 | 껌 | chewing-gum | chicle
ガソリン | ガソリン | gasoline | 汽油 | 汽油 | 휘발유 | essence | gasolina
ぎ
銀行 | ぎんこう | bank | 银行 | 銀行 | 은행 | banque | banco
鍵 | かぎ | key | 钥匙 | 鑰匙 | 열쇠 | clé | llave
右 | みぎ | right | 右边 | 右邊 | 오른쪽 | droite | derecha
ギ
ギター | ギター | guitar | 吉他 | 吉他 | 기타 | guitare | guitarra
ギフト | ギフト | gift | 礼品 | 禮品 | 선물 | cadeau | regalo
エネルギー | エネルギー | energy | 能量 | 能量 | 에너지 | énergie | energía
ぐ
すぐ | すぐ | right away | 马上 | 馬上 | 바로 | tout de suite | enseguida
家具 | かぐ | furniture | 家具 | 家具 | 가구 | meubles | muebles
泳ぐ | およぐ | to swim | 游泳 | 游泳 | 헤엄치다 | nager | nadar
グ
グラス | グラス | drinking glass | 玻璃杯 | 玻璃杯 | 유리잔 | verre à boire | copa
グループ | グループ | group | 小组 | 小組 | 그룹 | groupe | grupo
バッグ | バッグ | bag | 包 | 包包 | 가방 | sac | bolso
げ
元気 | げんき | lively, well | 有精神 | 有精神 | 건강한 | en forme | con energía
月曜日 | げつようび | Monday | 星期一 | 星期一 | 월요일 | lundi | lunes
影 | かげ | shadow | 影子 | 影子 | 그림자 | ombre | sombra
ゲ
ゲスト | ゲスト | guest | 嘉宾 | 嘉賓 | 손님 | invité | invitado
スパゲッティ | スパゲッティ | spaghetti | 意大利面 | 義大利麵 | 스파게티 | spaghettis | espaguetis
ターゲット | ターゲット | target | 目标 | 目標 | 표적 | cible | objetivo
ご
ご飯 | ごはん | cooked rice | 米饭 | 米飯 | 밥 | riz cuit | arroz cocido
午後 | ごご | afternoon | 下午 | 下午 | 오후 | après-midi | tarde
英語 | えいご | English | 英语 | 英語 | 영어 | anglais | inglés
ゴ
ゴルフ | ゴルフ | golf | 高尔夫球 | 高爾夫球 | 골프 | golf | golf
マンゴー | マンゴー | mango | 芒果 | 芒果 | 망고 | mangue | mango
ゴリラ | ゴリラ | gorilla | 大猩猩 | 大猩猩 | 고릴라 | gorille | gorila
ざ
座布団 | ざぶとん | floor cushion | 坐垫 | 坐墊 | 방석 | coussin | cojín
膝 | ひざ | knee | 膝盖 | 膝蓋 | 무릎 | genou | rodilla
残念 | ざんねん | unfortunate | 遗憾的 | 遺憾的 | 아쉬운 | dommage | una pena
ザ
ピザ | ピザ | pizza | 披萨 | 披薩 | 피자 | pizza | pizza
デザート | デザート | dessert | 甜点 | 甜點 | 후식 | dessert | postre
デザイン | デザイン | design | 设计 | 設計 | 디자인 | design | diseño
じ
時間 | じかん | time | 时间 | 時間 | 시간 | temps | tiempo
字 | じ | written character | 字 | 字 | 글자 | caractère | letra
地震 | じしん | earthquake | 地震 | 地震 | 지진 | séisme | terremoto
ジ
ジーンズ | ジーンズ | jeans | 牛仔裤 | 牛仔褲 | 청바지 | jean | vaqueros
ページ | ページ | page | 页 | 頁 | 쪽 | page | página
ジム | ジム | gym | 健身房 | 健身房 | 헬스장 | salle de sport | gimnasio
ず
地図 | ちず | map | 地图 | 地圖 | 지도 | carte | mapa
静か | しずか | quiet | 安静的 | 安靜的 | 조용한 | calme | tranquilo
数 | かず | number | 数目 | 數目 | 수 | nombre | número
ズ
ズボン | ズボン | trousers | 裤子 | 褲子 | 바지 | pantalon | pantalón
クイズ | クイズ | quiz | 智力问答 | 機智問答 | 퀴즈 | quiz | concurso de preguntas
ジャズ | ジャズ | jazz | 爵士乐 | 爵士樂 | 재즈 | jazz | jazz
ぜ
風 | かぜ | wind | 风 | 風 | 바람 | vent | viento
全部 | ぜんぶ | all | 全部 | 全部 | 전부 | tout | todo
税金 | ぜいきん | tax | 税金 | 稅金 | 세금 | impôt | impuesto
ゼ
ゼロ | ゼロ | zero | 零 | 零 | 영 | zéro | cero
ゼリー | ゼリー | jelly | 果冻 | 果凍 | 젤리 | gelée | gelatina
プレゼント | プレゼント | present | 礼物 | 禮物 | 선물 | cadeau | regalo
ぞ
家族 | かぞく | family | 家人 | 家人 | 가족 | famille | familia
象 | ぞう | elephant | 大象 | 大象 | 코끼리 | éléphant | elefante
謎 | なぞ | mystery | 谜 | 謎 | 수수께끼 | mystère | misterio
ゾ
ゾーン | ゾーン | zone | 区域 | 區域 | 구역 | zone | zona
リゾート | リゾート | resort | 度假胜地 | 度假勝地 | 휴양지 | lieu de villégiature | lugar de vacaciones
オゾン | オゾン | ozone | 臭氧 | 臭氧 | 오존 | ozone | ozono
だ
大学 | だいがく | university | 大学 | 大學 | 대학교 | université | universidad
体 | からだ | body | 身体 | 身體 | 몸 | corps | cuerpo
大根 | だいこん | white radish | 白萝卜 | 白蘿蔔 | 무 | radis blanc | rábano blanco
ダ
ダンス | ダンス | dance | 舞蹈 | 舞蹈 | 춤 | danse | baile
ダイエット | ダイエット | diet | 减肥 | 減肥 | 다이어트 | régime | dieta
パンダ | パンダ | panda | 熊猫 | 熊貓 | 판다 | panda | panda
ぢ
鼻血 | はなぢ | nosebleed | 鼻血 | 鼻血 | 코피 | saignement de nez | hemorragia nasal
縮む | ちぢむ | to shrink | 缩小 | 縮小 | 줄어들다 | rétrécir | encogerse
身近 | みぢか | close to oneself | 身边的 | 身邊的 | 가까운 | proche | cercano
づ
続く | つづく | to continue | 继续 | 繼續 | 계속되다 | continuer | continuar
気づく | きづく | to notice | 注意到 | 注意到 | 알아차리다 | remarquer | darse cuenta
近づく | ちかづく | to approach | 靠近 | 靠近 | 다가가다 | s’approcher | acercarse
で
電車 | でんしゃ | train | 电车 | 電車 | 전철 | train | tren
出口 | でぐち | exit | 出口 | 出口 | 출구 | sortie | salida
腕 | うで | arm | 手臂 | 手臂 | 팔 | bras | brazo
デ
デパート | デパート | department store | 百货商店 | 百貨公司 | 백화점 | grand magasin | grandes almacenes
デート | デート | date | 约会 | 約會 | 데이트 | rendez-vous amoureux | cita
ビデオ | ビデオ | video | 录像 | 錄影 | 비디오 | vidéo | vídeo
ど
動物 | どうぶつ | animal | 动物 | 動物 | 동물 | animal | animal
どこ | どこ | where | 哪里 | 哪裡 | 어디 | où | dónde
土曜日 | どようび | Saturday | 星期六 | 星期六 | 토요일 | samedi | sábado
ド
ドア | ドア | door | 门 | 門 | 문 | porte | puerta
ベッド | ベッド | bed | 床 | 床 | 침대 | lit | cama
ドラマ | ドラマ | TV drama | 电视剧 | 電視劇 | 드라마 | série télévisée | serie de televisión
ば
場所 | ばしょ | place | 地方 | 地方 | 장소 | endroit | lugar
番号 | ばんごう | number | 号码 | 號碼 | 번호 | numéro | número
言葉 | ことば | word | 词语 | 詞語 | 말 | mot | palabra
バ
バター | バター | butter | 黄油 | 奶油 | 버터 | beurre | mantequilla
バイク | バイク | motorcycle | 摩托车 | 機車 | 오토바이 | moto | moto
バケツ | バケツ | bucket | 水桶 | 水桶 | 양동이 | seau | cubo
び
美術館 | びじゅつかん | art museum | 美术馆 | 美術館 | 미술관 | musée d’art | museo de arte
首 | くび | neck | 脖子 | 脖子 | 목 | cou | cuello
遊び | あそび | play | 玩耍 | 玩耍 | 놀이 | jeu | juego
ビ
ビール | ビール | beer | 啤酒 | 啤酒 | 맥주 | bière | cerveza
ビザ | ビザ | visa | 签证 | 簽證 | 비자 | visa | visado
サービス | サービス | service | 服务 | 服務 | 서비스 | service | servicio
ぶ
豚 | ぶた | pig | 猪 | 豬 | 돼지 | cochon | cerdo
文化 | ぶんか | culture | 文化 | 文化 | 문화 | culture | cultura
遊ぶ | あそぶ | to play | 玩 | 玩 | 놀다 | jouer | jugar
ブ
ブーツ | ブーツ | boots | 靴子 | 靴子 | 부츠 | bottes | botas
ブラシ | ブラシ | brush | 刷子 | 刷子 | 솔 | brosse | cepillo
クラブ | クラブ | club | 俱乐部 | 俱樂部 | 클럽 | club | club
べ
弁当 | べんとう | boxed lunch | 便当 | 便當 | 도시락 | panier-repas | comida en caja
食べる | たべる | to eat | 吃 | 吃 | 먹다 | manger | comer
勉強 | べんきょう | study | 学习 | 學習 | 공부 | études | estudio
ベ
ベルト | ベルト | belt | 腰带 | 腰帶 | 허리띠 | ceinture | cinturón
ベンチ | ベンチ | bench | 长椅 | 長椅 | 벤치 | banc | banco
ベル | ベル | bell | 铃 | 鈴 | 벨 | sonnette | timbre
ぼ
帽子 | ぼうし | hat | 帽子 | 帽子 | 모자 | chapeau | sombrero
僕 | ぼく | I (used by men) | 我（男性用语） | 我（男性用語） | 나 (남성이 쓰는 말) | je (masculin) | yo (masculino)
とんぼ | とんぼ | dragonfly | 蜻蜓 | 蜻蜓 | 잠자리 | libellule | libélula
ボ
ボート | ボート | rowing boat | 小船 | 小船 | 보트 | barque | barca
ボールペン | ボールペン | ballpoint pen | 圆珠笔 | 原子筆 | 볼펜 | stylo à bille | bolígrafo
サボテン | サボテン | cactus | 仙人掌 | 仙人掌 | 선인장 | cactus | cactus
ぱ
いっぱい | いっぱい | full | 满满的 | 滿滿的 | 가득 | plein | lleno
葉っぱ | はっぱ | leaf | 叶子 | 葉子 | 잎 | feuille | hoja
立派 | りっぱ | splendid | 出色的 | 出色的 | 훌륭한 | splendide | espléndido
パ
パスポート | パスポート | passport | 护照 | 護照 | 여권 | passeport | pasaporte
パーティー | パーティー | party | 派对 | 派對 | 파티 | fête | fiesta
スーパー | スーパー | supermarket | 超市 | 超市 | 슈퍼마켓 | supermarché | supermercado
ぴ
ぴったり | ぴったり | exactly | 正好 | 正好 | 딱 맞게 | exactement | exactamente
ぴかぴか | ぴかぴか | shiny | 闪闪发亮 | 閃閃發亮 | 반짝반짝 | brillant | reluciente
一匹 | いっぴき | one small animal | 一只（小动物） | 一隻（小動物） | 한 마리 | un petit animal | un animal pequeño
ピ
ピンク | ピンク | pink | 粉色 | 粉紅色 | 분홍색 | rose | rosa
スピード | スピード | speed | 速度 | 速度 | 속도 | vitesse | velocidad
コピー | コピー | copy | 复印件 | 影本 | 복사 | copie | copia
ぷ
切符 | きっぷ | ticket | 车票 | 車票 | 표 | billet | billete
天ぷら | てんぷら | tempura | 天妇罗 | 天婦羅 | 튀김 | tempura | tempura
添付 | てんぷ | attachment | 附件 | 附件 | 첨부 | pièce jointe | archivo adjunto
プ
プール | プール | swimming pool | 游泳池 | 游泳池 | 수영장 | piscine | piscina
プリン | プリン | custard pudding | 布丁 | 布丁 | 푸딩 | flan | flan
テープ | テープ | tape | 胶带 | 膠帶 | 테이프 | ruban adhésif | cinta adhesiva
ぺ
ぺこぺこ | ぺこぺこ | very hungry | 肚子很饿 | 肚子很餓 | 배가 몹시 고픈 | affamé | hambriento
一遍 | いっぺん | once | 一遍 | 一遍 | 한 번 | une fois | una vez
ぺらぺら | ぺらぺら | fluently | 流利地 | 流利地 | 유창하게 | couramment | con fluidez
ペ
ペット | ペット | pet | 宠物 | 寵物 | 반려동물 | animal de compagnie | mascota
ペンギン | ペンギン | penguin | 企鹅 | 企鵝 | 펭귄 | manchot | pingüino
スペイン | スペイン | Spain | 西班牙 | 西班牙 | 스페인 | Espagne | España
ぽ
散歩 | さんぽ | walk | 散步 | 散步 | 산책 | promenade | paseo
尻尾 | しっぽ | tail | 尾巴 | 尾巴 | 꼬리 | queue | cola
たんぽぽ | たんぽぽ | dandelion | 蒲公英 | 蒲公英 | 민들레 | pissenlit | diente de león
ポ
ポスト | ポスト | mailbox | 邮筒 | 郵筒 | 우체통 | boîte aux lettres | buzón
ポテト | ポテト | French fries | 薯条 | 薯條 | 감자튀김 | frites | patatas fritas
ポスター | ポスター | poster | 海报 | 海報 | 포스터 | affiche | cartel
きゃ
お客さん | おきゃくさん | customer | 顾客 | 顧客 | 손님 | client | cliente
客室 | きゃくしつ | guest room | 客房 | 客房 | 객실 | chambre d’hôtel | habitación de hotel
脚本 | きゃくほん | script | 剧本 | 劇本 | 각본 | scénario | guion
キャ
キャベツ | キャベツ | cabbage | 卷心菜 | 高麗菜 | 양배추 | chou | repollo
キャンプ | キャンプ | camping | 露营 | 露營 | 캠핑 | camping | acampada
キャンディー | キャンディー | candy | 糖果 | 糖果 | 캔디 | bonbon | caramelo
きゅ
九 | きゅう | nine | 九 | 九 | 구 | neuf | nueve
急行 | きゅうこう | express train | 快车 | 快車 | 급행열차 | train express | tren expreso
野球 | やきゅう | baseball | 棒球 | 棒球 | 야구 | baseball | béisbol
キュ
キュウリ | キュウリ | cucumber | 黄瓜 | 小黃瓜 | 오이 | concombre | pepino
バーベキュー | バーベキュー | barbecue | 烧烤 | 烤肉 | 바비큐 | barbecue | barbacoa
マニキュア | マニキュア | nail polish | 指甲油 | 指甲油 | 매니큐어 | vernis à ongles | esmalte de uñas
きょ
今日 | きょう | today | 今天 | 今天 | 오늘 | aujourd’hui | hoy
教室 | きょうしつ | classroom | 教室 | 教室 | 교실 | salle de classe | aula
去年 | きょねん | last year | 去年 | 去年 | 작년 | l’année dernière | el año pasado
キョ
キョロキョロ | キョロキョロ | looking around | 东张西望 | 東張西望 | 두리번두리번 | en regardant autour de soi | mirando a todos lados
しゃ
写真 | しゃしん | photograph | 照片 | 照片 | 사진 | photo | foto
会社 | かいしゃ | company | 公司 | 公司 | 회사 | entreprise | empresa
医者 | いしゃ | doctor | 医生 | 醫生 | 의사 | médecin | médico
シャ
シャンプー | シャンプー | shampoo | 洗发水 | 洗髮精 | 샴푸 | shampooing | champú
シャベル | シャベル | shovel | 铲子 | 鏟子 | 삽 | pelle | pala
シャーベット | シャーベット | sorbet | 雪葩 | 雪酪 | 셔벗 | sorbet | sorbete
しゅ
宿題 | しゅくだい | homework | 作业 | 作業 | 숙제 | devoirs | deberes
趣味 | しゅみ | hobby | 爱好 | 興趣 | 취미 | passe-temps | afición
歌手 | かしゅ | singer | 歌手 | 歌手 | 가수 | chanteur | cantante
シュ
シュート | シュート | shot at goal | 射门 | 射門 | 슛 | tir au but | tiro a puerta
シュークリーム | シュークリーム | cream puff | 泡芙 | 泡芙 | 슈크림 | chou à la crème | bollo de crema
ティッシュ | ティッシュ | tissue | 纸巾 | 面紙 | 화장지 | mouchoir en papier | pañuelo de papel
しょ
食事 | しょくじ | meal | 用餐 | 用餐 | 식사 | repas | comida
辞書 | じしょ | dictionary | 词典 | 辭典 | 사전 | dictionnaire | diccionario
醤油 | しょうゆ | soy sauce | 酱油 | 醬油 | 간장 | sauce soja | salsa de soja
ショ
ショー | ショー | show | 表演 | 表演 | 쇼 | spectacle | espectáculo
ショック | ショック | shock | 打击 | 打擊 | 충격 | choc | conmoción
ショッピング | ショッピング | shopping | 购物 | 購物 | 쇼핑 | shopping | compras
ちゃ
茶色 | ちゃいろ | brown | 棕色 | 棕色 | 갈색 | marron | marrón
赤ちゃん | あかちゃん | baby | 婴儿 | 嬰兒 | 아기 | bébé | bebé
茶碗 | ちゃわん | rice bowl | 饭碗 | 飯碗 | 밥그릇 | bol à riz | cuenco de arroz
チャ
チャンス | チャンス | chance | 机会 | 機會 | 기회 | occasion | oportunidad
チャンネル | チャンネル | channel | 频道 | 頻道 | 채널 | chaîne | canal
チャーハン | チャーハン | fried rice | 炒饭 | 炒飯 | 볶음밥 | riz sauté | arroz frito
ちゅ
注意 | ちゅうい | caution | 注意 | 注意 | 주의 | attention | atención
中国 | ちゅうごく | China | 中国 | 中國 | 중국 | Chine | China
中学校 | ちゅうがっこう | junior high school | 初中 | 國中 | 중학교 | collège | escuela secundaria
チュ
チューリップ | チューリップ | tulip | 郁金香 | 鬱金香 | 튤립 | tulipe | tulipán
シチュー | シチュー | stew | 炖菜 | 燉菜 | 스튜 | ragoût | estofado
チューブ | チューブ | tube | 软管 | 軟管 | 튜브 | tube | tubo
ちょ
貯金 | ちょきん | savings | 存款 | 存款 | 저금 | épargne | ahorros
蝶 | ちょう | butterfly | 蝴蝶 | 蝴蝶 | 나비 | papillon | mariposa
ちょっと | ちょっと | a little | 一点儿 | 一點點 | 조금 | un peu | un poco
チョ
チョコレート | チョコレート | chocolate | 巧克力 | 巧克力 | 초콜릿 | chocolat | chocolate
チョーク | チョーク | chalk | 粉笔 | 粉筆 | 분필 | craie | tiza
チョッキ | チョッキ | vest | 背心 | 背心 | 조끼 | gilet | chaleco
にゃ
にゃー | にゃー | meow | 喵 | 喵 | 야옹 | miaou | miau
ニャ
コニャック | コニャック | cognac | 干邑白兰地 | 干邑白蘭地 | 코냑 | cognac | coñac
にゅ
牛乳 | ぎゅうにゅう | milk | 牛奶 | 牛奶 | 우유 | lait | leche
入学 | にゅうがく | entering a school | 入学 | 入學 | 입학 | entrée à l’école | ingreso en la escuela
入院 | にゅういん | hospitalization | 住院 | 住院 | 입원 | hospitalisation | hospitalización
ニュ
ニュース | ニュース | news | 新闻 | 新聞 | 뉴스 | informations | noticias
ニューヨーク | ニューヨーク | New York | 纽约 | 紐約 | 뉴욕 | New York | Nueva York
マニュアル | マニュアル | manual | 说明书 | 說明書 | 설명서 | mode d’emploi | manual
にょ
女房 | にょうぼう | wife | 妻子 | 妻子 | 아내 | épouse | esposa
ひゃ
百 | ひゃく | hundred | 一百 | 一百 | 백 | cent | cien
百円 | ひゃくえん | hundred yen | 一百日元 | 一百日圓 | 백 엔 | cent yens | cien yenes
二百 | にひゃく | two hundred | 二百 | 兩百 | 이백 | deux cents | doscientos
ヒュ
ヒューズ | ヒューズ | fuse | 保险丝 | 保險絲 | 퓨즈 | fusible | fusible
ヒューマン | ヒューマン | human | 人性的 | 人性的 | 인간적인 | humain | humano
ひょ
表 | ひょう | chart | 表格 | 表格 | 표 | tableau | tabla
評判 | ひょうばん | reputation | 名声 | 名聲 | 평판 | réputation | reputación
表情 | ひょうじょう | facial expression | 表情 | 表情 | 표정 | expression du visage | expresión de la cara
みゃ
脈 | みゃく | pulse | 脉搏 | 脈搏 | 맥박 | pouls | pulso
山脈 | さんみゃく | mountain range | 山脉 | 山脈 | 산맥 | chaîne de montagnes | cordillera
人脈 | じんみゃく | personal connections | 人脉 | 人脈 | 인맥 | relations | contactos
ミャ
ミャンマー | ミャンマー | Myanmar | 缅甸 | 緬甸 | 미얀마 | Birmanie | Myanmar
ミュ
ミュージアム | ミュージアム | museum | 博物馆 | 博物館 | 박물관 | musée | museo
ミュージカル | ミュージカル | musical | 音乐剧 | 音樂劇 | 뮤지컬 | comédie musicale | musical
コミュニケーション | コミュニケーション | communication | 沟通 | 溝通 | 의사소통 | communication | comunicación
みょ
名字 | みょうじ | surname | 姓氏 | 姓氏 | 성 | nom de famille | apellido
妙 | みょう | strange | 奇妙的 | 奇妙的 | 묘한 | étrange | extraño
巧妙 | こうみょう | ingenious | 巧妙的 | 巧妙的 | 교묘한 | ingénieux | ingenioso
りゃ
省略 | しょうりゃく | omission | 省略 | 省略 | 생략 | omission | omisión
戦略 | せんりゃく | strategy | 战略 | 戰略 | 전략 | stratégie | estrategia
略す | りゃくす | to abbreviate | 缩写 | 縮寫 | 줄이다 | abréger | abreviar
りゅ
竜 | りゅう | dragon | 龙 | 龍 | 용 | dragon | dragón
留学 | りゅうがく | studying abroad | 留学 | 留學 | 유학 | études à l’étranger | estudios en el extranjero
流行 | りゅうこう | trend | 流行 | 流行 | 유행 | mode | moda
リュ
リュックサック | リュックサック | backpack | 背包 | 背包 | 배낭 | sac à dos | mochila
ボリューム | ボリューム | volume | 音量 | 音量 | 음량 | volume | volumen
トリュフ | トリュフ | truffle | 松露 | 松露 | 송로버섯 | truffe | trufa
りょ
旅行 | りょこう | trip | 旅行 | 旅行 | 여행 | voyage | viaje
両親 | りょうしん | parents | 父母 | 父母 | 부모님 | parents | padres
料理 | りょうり | cooking | 烹饪 | 烹飪 | 요리 | cuisine | cocina
ぎゃ
逆 | ぎゃく | opposite | 相反 | 相反 | 반대 | contraire | contrario
逆転 | ぎゃくてん | reversal | 逆转 | 逆轉 | 역전 | renversement | giro
逆効果 | ぎゃくこうか | opposite effect | 反效果 | 反效果 | 역효과 | effet contraire | efecto contrario
ギャ
ギャラリー | ギャラリー | gallery | 画廊 | 畫廊 | 화랑 | galerie | galería
ギャグ | ギャグ | gag | 笑料 | 笑料 | 개그 | gag | chiste
ギャップ | ギャップ | gap | 差距 | 差距 | 격차 | écart | brecha
ぎゅ
牛肉 | ぎゅうにく | beef | 牛肉 | 牛肉 | 소고기 | bœuf | carne de vaca
牛丼 | ぎゅうどん | beef bowl | 牛肉盖饭 | 牛丼 | 소고기덮밥 | bol de riz au bœuf | cuenco de arroz con ternera
水牛 | すいぎゅう | water buffalo | 水牛 | 水牛 | 물소 | buffle | búfalo de agua
ギュ
レギュラー | レギュラー | regular player | 正式队员 | 正式隊員 | 주전 선수 | titulaire | titular
フィギュア | フィギュア | figurine | 手办 | 公仔 | 피규어 | figurine | figura
ぎょ
金魚 | きんぎょ | goldfish | 金鱼 | 金魚 | 금붕어 | poisson rouge | pez de colores
授業 | じゅぎょう | lesson | 课程 | 課程 | 수업 | cours | clase
行列 | ぎょうれつ | line of people | 长队 | 隊伍 | 행렬 | file d’attente | fila
ギョ
餃子 | ギョーザ | gyoza dumplings | 煎饺 | 煎餃 | 교자 만두 | raviolis japonais | empanadillas japonesas
じゃ
神社 | じんじゃ | Shinto shrine | 神社 | 神社 | 신사 | sanctuaire shinto | santuario sintoísta
邪魔 | じゃま | hindrance | 妨碍 | 妨礙 | 방해 | gêne | estorbo
じゃがいも | じゃがいも | potato | 土豆 | 馬鈴薯 | 감자 | pomme de terre | patata
ジャ
ジャム | ジャム | jam | 果酱 | 果醬 | 잼 | confiture | mermelada
ジャケット | ジャケット | jacket | 夹克 | 夾克 | 재킷 | veste | chaqueta
ジャングル | ジャングル | jungle | 丛林 | 叢林 | 정글 | jungle | selva
じゅ
十 | じゅう | ten | 十 | 十 | 십 | dix | diez
準備 | じゅんび | preparation | 准备 | 準備 | 준비 | préparation | preparación
住所 | じゅうしょ | address | 地址 | 地址 | 주소 | adresse | dirección
ジュ
ジュース | ジュース | juice | 果汁 | 果汁 | 주스 | jus | zumo
スケジュール | スケジュール | schedule | 日程 | 行程 | 일정 | emploi du temps | horario
カジュアル | カジュアル | casual | 休闲的 | 休閒的 | 편한 차림의 | décontracté | informal
じょ
女性 | じょせい | woman | 女性 | 女性 | 여성 | femme | mujer
上手 | じょうず | skillful | 擅长的 | 擅長的 | 잘하는 | doué | hábil
彼女 | かのじょ | she | 她 | 她 | 그녀 | elle | ella
ジョ
ジョギング | ジョギング | jogging | 慢跑 | 慢跑 | 조깅 | jogging | footing
ジョーク | ジョーク | joke | 笑话 | 笑話 | 농담 | blague | broma
バージョン | バージョン | version | 版本 | 版本 | 버전 | version | versión
びゃ
何百 | なんびゃく | hundreds | 几百 | 幾百 | 몇백 | des centaines | cientos
ビュ
インタビュー | インタビュー | interview | 采访 | 採訪 | 인터뷰 | interview | entrevista
デビュー | デビュー | debut | 出道 | 出道 | 데뷔 | débuts | debut
レビュー | レビュー | review | 评论 | 評論 | 후기 | avis | reseña
びょ
病院 | びょういん | hospital | 医院 | 醫院 | 병원 | hôpital | hospital
病気 | びょうき | illness | 疾病 | 疾病 | 병 | maladie | enfermedad
秒 | びょう | second | 秒 | 秒 | 초 | seconde | segundo
ピュ
コンピューター | コンピューター | computer | 电脑 | 電腦 | 컴퓨터 | ordinateur | ordenador
ピューマ | ピューマ | puma | 美洲狮 | 美洲獅 | 퓨마 | puma | puma
ピューレ | ピューレ | purée | 泥状食品 | 泥狀食品 | 퓌레 | purée | puré
ぴょ
発表 | はっぴょう | presentation | 发表 | 發表 | 발표 | présentation | presentación
ぴょんぴょん | ぴょんぴょん | hopping | 蹦蹦跳跳 | 蹦蹦跳跳 | 깡충깡충 | par petits bonds | a saltitos
一票 | いっぴょう | one vote | 一票 | 一票 | 한 표 | une voix | un voto
ファ
ファイル | ファイル | file | 文件 | 檔案 | 파일 | fichier | archivo
ファミリー | ファミリー | family | 家庭 | 家庭 | 가족 | famille | familia
ファン | ファン | fan | 粉丝 | 粉絲 | 팬 | fan | aficionado
フィ
フィルム | フィルム | camera film | 胶卷 | 底片 | 필름 | pellicule | carrete
オフィス | オフィス | office | 办公室 | 辦公室 | 사무실 | bureau | oficina
フィンランド | フィンランド | Finland | 芬兰 | 芬蘭 | 핀란드 | Finlande | Finlandia
フェ
カフェ | カフェ | café | 咖啡馆 | 咖啡廳 | 카페 | café | cafetería
フェリー | フェリー | ferry | 渡轮 | 渡輪 | 여객선 | ferry | transbordador
フェンス | フェンス | fence | 围栏 | 圍欄 | 울타리 | clôture | valla
フォ
フォーク | フォーク | fork | 叉子 | 叉子 | 포크 | fourchette | tenedor
フォント | フォント | font | 字体 | 字型 | 글꼴 | police de caractères | tipo de letra
カリフォルニア | カリフォルニア | California | 加利福尼亚 | 加州 | 캘리포니아 | Californie | California
ティ
ティーカップ | ティーカップ | teacup | 茶杯 | 茶杯 | 찻잔 | tasse à thé | taza de té
ボランティア | ボランティア | volunteer | 志愿者 | 志工 | 자원봉사자 | bénévole | voluntario
ティラミス | ティラミス | tiramisu | 提拉米苏 | 提拉米蘇 | 티라미수 | tiramisu | tiramisú
ディ
ディナー | ディナー | dinner | 晚餐 | 晚餐 | 저녁 식사 | dîner | cena
ディスク | ディスク | disc | 光盘 | 光碟 | 디스크 | disque | disco
メロディー | メロディー | melody | 旋律 | 旋律 | 멜로디 | mélodie | melodía
トゥ
タトゥー | タトゥー | tattoo | 纹身 | 刺青 | 문신 | tatouage | tatuaje
トゥシューズ | トゥシューズ | pointe shoes | 足尖鞋 | 芭蕾硬鞋 | 토슈즈 | chaussons de pointe | zapatillas de punta
ドゥ
ヒンドゥー | ヒンドゥー | Hindu | 印度教的 | 印度教的 | 힌두 | hindou | hindú
シェ
シェフ | シェフ | chef | 主厨 | 主廚 | 주방장 | chef cuisinier | chef
シェア | シェア | sharing | 分享 | 分享 | 공유 | partage | uso compartido
シェイク | シェイク | milkshake | 奶昔 | 奶昔 | 밀크셰이크 | milk-shake | batido
ジェ
ジェット機 | ジェットき | jet plane | 喷气式飞机 | 噴射機 | 제트기 | avion à réaction | avión a reacción
プロジェクト | プロジェクト | project | 项目 | 專案 | 프로젝트 | projet | proyecto
ジェスチャー | ジェスチャー | gesture | 手势 | 手勢 | 몸짓 | geste | gesto
チェ
チェック | チェック | check | 检查 | 檢查 | 확인 | vérification | comprobación
チェス | チェス | chess | 国际象棋 | 西洋棋 | 체스 | échecs | ajedrez
チェロ | チェロ | cello | 大提琴 | 大提琴 | 첼로 | violoncelle | violonchelo
ウィ
ハロウィン | ハロウィン | Halloween | 万圣节 | 萬聖節 | 핼러윈 | Halloween | Halloween
ウィークエンド | ウィークエンド | weekend | 周末 | 週末 | 주말 | week-end | fin de semana
ウィスキー | ウィスキー | whisky | 威士忌 | 威士忌 | 위스키 | whisky | whisky
ウェ
ウェブサイト | ウェブサイト | website | 网站 | 網站 | 웹사이트 | site web | sitio web
ウェイター | ウェイター | waiter | 服务员 | 服務生 | 웨이터 | serveur | camarero
ノルウェー | ノルウェー | Norway | 挪威 | 挪威 | 노르웨이 | Norvège | Noruega
ウォ
ウォッカ | ウォッカ | vodka | 伏特加 | 伏特加 | 보드카 | vodka | vodka
ストップウォッチ | ストップウォッチ | stopwatch | 秒表 | 碼錶 | 초시계 | chronomètre | cronómetro
ファイアウォール | ファイアウォール | firewall | 防火墙 | 防火牆 | 방화벽 | pare-feu | cortafuegos
ツァ
モーツァルト | モーツァルト | Mozart | 莫扎特 | 莫札特 | 모차르트 | Mozart | Mozart
デュ
デュエット | デュエット | duet | 二重唱 | 二重唱 | 듀엣 | duo vocal | dueto
デュオ | デュオ | duo | 二人组 | 雙人組合 | 듀오 | duo | dúo
プロデューサー | プロデューサー | producer | 制作人 | 製作人 | 제작자 | producteur | productor
ヴァ
ヴァンパイア | ヴァンパイア | vampire | 吸血鬼 | 吸血鬼 | 흡혈귀 | vampire | vampiro
ヴァイオリニスト | ヴァイオリニスト | violinist | 小提琴家 | 小提琴家 | 바이올린 연주자 | violoniste | violinista
ヴィ
ヴィンテージ | ヴィンテージ | vintage | 复古的 | 復古的 | 빈티지 | vintage | vintage
ヴェ
ベートーヴェン | ベートーヴェン | Beethoven | 贝多芬 | 貝多芬 | 베토벤 | Beethoven | Beethoven
っ
切手 | きって | postage stamp | 邮票 | 郵票 | 우표 | timbre | sello
雑誌 | ざっし | magazine | 杂志 | 雜誌 | 잡지 | magazine | revista
学校 | がっこう | school | 学校 | 學校 | 학교 | école | escuela
ッ
ロケット | ロケット | rocket | 火箭 | 火箭 | 로켓 | fusée | cohete
クッキー | クッキー | cookie | 曲奇饼干 | 餅乾 | 쿠키 | biscuit | galleta
カップ | カップ | cup | 杯子 | 杯子 | 잔 | tasse | taza
ー
コーヒー | コーヒー | coffee | 咖啡 | 咖啡 | 커피 | café | café
ケーキ | ケーキ | cake | 蛋糕 | 蛋糕 | 케이크 | gâteau | pastel
ノート | ノート | notebook | 笔记本 | 筆記本 | 공책 | cahier | cuaderno
`;
